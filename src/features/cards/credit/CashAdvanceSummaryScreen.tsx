/*
 * Shows the amount and the description of a cash advance in two groups of rows, as the last of
 * three steps. Both values come from the route parameters, so nothing is read from the store.
 */
import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { formatAmount } from '@/utils/formatters'
import OperationsSummary from '../operations/OperationsSummary'

export default function DCardsCashAdvanceSummary() {
  const intl = useIntl()
  const { card, amount, description } = useParams<'CardsCashAdvanceSummary'>()

  return (
    <OperationsSummary
      titleId="cards.operations.cash-advance"
      steps={3}
      card={card}
      rows={[
        [{ labelId: 'app.amount', value: formatAmount(amount, intl) }],
        [{ labelId: 'cards.cash-advance.description', value: description }],
      ]}
    />
  )
}
