import type { IntlShape } from 'react-intl'
import { number } from 'yup'
import { validationMessages } from '@/utils/validationMessages'

/** What most amounts must be: there, and above zero. A step adds its own limits: `amountRule(intl).max(…)`. */
export function amountRule(intl: IntlShape) {
  const messages = validationMessages(intl)
  return number()
    .typeError(messages.number())
    .moreThan(0, messages.minAmount({ values: { min: 0 } }))
    .required(messages.required())
}
