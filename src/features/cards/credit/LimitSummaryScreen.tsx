/*
 * Shows the previous and the new credit limit side by side after the order. The new one comes from
 * the route parameters, the previous one from the store.
 */
import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import { formatAmount } from '@/utils/formatters'
import OperationsSummary from '../operations/OperationsSummary'
import { getHeldDetails } from '../selectors'

export default function DCardsLimitSummary() {
  const intl = useIntl()
  const { card, newLimit } = useParams<'CardsLimitSummary'>()
  // Undefined when no details are held for the card, and it is then passed to `formatAmount` as
  // such.
  const limit = useAppSelector(state => getHeldDetails(state, card)?.limit)

  return (
    <OperationsSummary
      titleId="cards.operations.limit"
      steps={2}
      card={card}
      rows={[
        [
          { labelId: 'cards.credit.oldLimit', value: formatAmount(limit, intl) },
          { labelId: 'cards.credit.newLimit', value: formatAmount(newLimit, intl) },
        ],
      ]}
    />
  )
}
