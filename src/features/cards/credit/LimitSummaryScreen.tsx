import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { formatAmount } from '@/utils/formatters'
import OperationsSummary from '../operations/OperationsSummary'

export default function DCardsLimitSummary() {
  const intl = useIntl()
  const { card, newLimit } = useParams<'CardsLimitSummary'>()

  return (
    <OperationsSummary
      titleId="cards.operations.limit"
      steps={2}
      card={card}
      rows={[
        [
          { labelId: 'cards.credit.oldLimit', value: formatAmount(card.details?.limit, intl) },
          { labelId: 'cards.credit.newLimit', value: formatAmount(newLimit, intl) },
        ],
      ]}
    />
  )
}
