import { useIntl } from 'react-intl'
import type { Money } from '@/api/records/money'
import type { TransferResult } from '@/api/records/transfers'
import SummaryRows from '@/features/orders/transaction/summary/SummaryRows'
import { formatAmount } from '@/utils/formatters'

/** The one sum that a transfer to another bank costs, if the bank has named it. */
export const totalOf = (expenses: TransferResult['expenses']) =>
  expenses && !Array.isArray(expenses) && Object.keys(expenses).length > 0 ? expenses : undefined

export function TotalCommissions({ amount, currency }: Money) {
  const intl = useIntl()
  const label = intl.formatMessage({ id: 'transfers.national.summary.totalComissions' })
  return <SummaryRows rows={[{ label, value: formatAmount(amount, intl, currency) }]} />
}
