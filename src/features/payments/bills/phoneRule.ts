import type { IntlShape } from 'react-intl'
import { string } from 'yup'
import { validationMessages } from '@/utils/validationMessages'
import { phone } from '@/utils/validators'

export function phoneRule(intl: IntlShape) {
  const messages = validationMessages(intl)
  return string().required(messages.required()).matches(phone, messages.phone())
}
