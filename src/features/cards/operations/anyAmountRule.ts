import type { IntlShape } from 'react-intl'
import { number } from 'yup'
import { validationMessages } from '@/utils/validationMessages'

/** An amount that only has to be there. Whether it is too low or too high is for the bank to say. */
export function anyAmountRule(intl: IntlShape) {
  const required = validationMessages(intl).required()
  return number().typeError(required).required(required)
}
