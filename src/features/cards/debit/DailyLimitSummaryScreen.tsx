import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { formatAmount } from '@/utils/formatters'
import OperationsSummary from '../operations/OperationsSummary'

export default function DCardsChangeDailyLimitSummary() {
  const intl = useIntl()
  const { card, newLimit } = useParams<'CardsChangeDailyLimitSummary'>()
  const current = card.details?.currentLimit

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
