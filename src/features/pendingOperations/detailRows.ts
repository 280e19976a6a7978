import type { IntlShape } from 'react-intl'
import type { PendingOperationDetails } from '@/api/records/pendingOperations'
import { labelOf } from '@/i18n/labelOf'
import { formatAmount } from '@/utils/formatters'

/** The fields of the details' own type, in the bank's order. One that the catalogue lacks stands under its name. */
export function detailRows(details: PendingOperationDetails, intl: IntlShape) {
  const fields = details[details.type] ?? {}
  const label = (field: string) => labelOf(intl, `pendingOperations.${details.type}`, field) ?? field
  const row = (field: string, value: unknown) => ({ label: label(field), value: String(value ?? '') })

  return Object.entries(fields).flatMap(([field, value]) => {
    if (!Array.isArray(value)) {
      const isAmount = field === 'amount' || field === 'expenses'
      return row(field, isAmount ? formatAmount(value, intl) : value)
    }
    if (value.length === 0) {
      return [row('expenses', formatAmount(0, intl)), row('currencyOfExpenses', fields.currency)]
    }
    return value.filter(Boolean).map(({ description, amount, currency }) => ({
      label: description || label(field),
      value: [formatAmount(amount, intl), currency].filter(Boolean).join(' '),
    }))
  })
}
