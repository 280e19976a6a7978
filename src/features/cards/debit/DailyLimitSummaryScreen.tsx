import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import { formatAmount } from '@/utils/formatters'
import OperationsSummary from '../operations/OperationsSummary'
import { getHeldDetails } from '../selectors'

export default function DCardsChangeDailyLimitSummary() {
  const intl = useIntl()
  const { card, newLimit } = useParams<'CardsChangeDailyLimitSummary'>()
  const current = useAppSelector(state => getHeldDetails(state, card)?.currentLimit)

  return (
    <OperationsSummary
      titleId="cards.operations.dailyLimit"
      steps={2}
      card={card}
      rows={[
        [
          current !== undefined && { labelId: 'cards.debit.currentDailyLimit', value: formatAmount(current, intl) },
          { labelId: 'cards.debit.newDailyLimit', value: formatAmount(newLimit, intl) },
        ],
      ]}
    />
  )
}
