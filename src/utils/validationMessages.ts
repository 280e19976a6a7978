import type { IntlShape } from 'react-intl'
import type { MessageId } from '@/i18n/messages'

type Wording = { key?: MessageId; values?: Record<string, string | number> }

/** The error text of each form rule. `key` names another text than the rule's own. */
export function validationMessages(intl: IntlShape) {
  const rule =
    (id: MessageId) =>
    ({ key = id, values }: Wording = {}) =>
      intl.formatMessage({ id: key }, values)

  return {
    required: rule('app.form.validators.required'),
    alphanumeric: rule('app.form.validators.alphanumeric'),
    email: rule('app.form.email'),
    number: rule('app.form.number'),
    positive: rule('app.form.positive'),
    range: rule('payment.mustBeInRange'),
    min: rule('app.form.min'),
    max: rule('app.form.max'),
    match: rule('app.form.match'),
    newPassword: rule('app.form.newPassword'),
    minAmount: rule('app.form.minAmount'),
    maxAmount: rule('app.form.maxAmount'),
    minEqualAmount: rule('app.form.minEqualAmount'),
    maxEqualAmount: rule('app.form.maxEqualAmount'),
    minEqualDays: rule('app.form.minEqualDays'),
    maxEqualDays: rule('app.form.maxEqualDays'),
    newConfirmationKey: rule('app.form.newConfirmationKey'),
    length: rule('app.form.length'),
    phone: rule('app.form.validators.phone'),
    movementsDateRange: rule('movements.filter.message'),
    endDate: rule('movements.filter.endDate'),
  }
}
