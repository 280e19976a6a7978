import { useIntl } from 'react-intl'
import type { Charges, Money } from '@/api/records/money'
import { formatAmount } from '@/utils/formatters'
import SummaryRows from './SummaryRows'

type Charge = Money & { description?: string }

/** As a list, in whichever form they came. A total has no name of its own. */
export const listCharges = (charges: Charges | undefined): Charge[] =>
  [charges ?? []].flat().filter(({ amount }) => amount !== undefined)

type Props = {
  charges: Charge[]
  /** Of a charge without a name. "Expenses", unless given. */
  label?: string
}

/** What the bank will charge for an order. */
export default function SummaryExpenses({ charges, label }: Props) {
  const intl = useIntl()
  const rows = charges.map(({ description, amount, currency }) => ({
    label: description || label || intl.formatMessage({ id: 'transfers.internal.expenses' }),
    value: formatAmount(amount, intl, currency),
  }))
  return <SummaryRows rows={rows} />
}
