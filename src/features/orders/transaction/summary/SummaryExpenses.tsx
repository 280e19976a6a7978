import { useIntl } from 'react-intl'
import type { Expense } from '@/api/records/money'
import { formatAmount } from '@/utils/formatters'
import SummaryRows from './SummaryRows'

/** What the bank will charge for an order. */
export default function SummaryExpenses({ expenses }: { expenses: readonly Expense[] }) {
  const intl = useIntl()
  const rows = expenses.map(({ description, amount, currency }) => ({
    label: description || intl.formatMessage({ id: 'transfers.internal.expenses' }),
    value: formatAmount(amount, intl, currency),
  }))
  return <SummaryRows rows={rows} />
}
