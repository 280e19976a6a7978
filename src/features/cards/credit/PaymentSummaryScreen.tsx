/*
 * Shows the balance used, the amount paid and what is left unpaid after a card payment. The
 * remainder is worked out here from the stored balance and the amount in the route parameters.
 */
import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import { formatAmount } from '@/utils/formatters'
import OperationsSummary from '../operations/OperationsSummary'
import { getHeldDetails } from '../selectors'

export default function DCardsPaymentSummary() {
  const intl = useIntl()
  const { card, account, amount } = useParams<'CardsPaymentSummary'>()
  const used = useAppSelector(state => getHeldDetails(state, card)?.usedBalance)
  // Stops at 0 when more is paid than was used: 50.45 less 20.15 leaves 30.30, but less 60.00
  // leaves 0. An unknown balance stays unknown and isn't taken for 0.
  const unpaid = used === undefined ? undefined : Math.max(0, used - amount)

  return (
    <OperationsSummary
      titleId="cards.operations.payment"
      steps={2}
      card={card}
      account={account}
      rows={[
        [
          { labelId: 'cards.credit.used', value: formatAmount(used, intl) },
          { labelId: 'cards.credit.paid', value: formatAmount(amount, intl) },
        ],
        [{ labelId: 'cards.credit.unpaid', value: formatAmount(unpaid, intl) }],
      ]}
    />
  )
}
