/*
 * Turns the expenses of an order into summary rows in the order given, so an empty list gives no
 * rows.
 */
import { useIntl } from 'react-intl'
import type { Expense } from '@/api/records/money'
import SummaryRows from './SummaryRows'

/** What the bank will charge for an order. */
export default function SummaryExpenses({ expenses }: { expenses: readonly Expense[] }) {
  const intl = useIntl()
  // An empty description falls back to the general label. Without a currency, `trim` drops the
  // trailing space.
  const rows = expenses.map(({ description, amount, currency }) => ({
    label: description || intl.formatMessage({ id: 'transfers.internal.expenses' }),
    value: `${intl.formatNumber(amount, { minimumFractionDigits: 2 })} ${currency ?? ''}`.trim(),
  }))
  return <SummaryRows rows={rows} />
}
