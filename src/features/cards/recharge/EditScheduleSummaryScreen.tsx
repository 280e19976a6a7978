import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { parseRelativeDate } from '@/utils/formatters'
import OperationsSummary from '../operations/OperationsSummary'

export default function DCardsRechargesEditScheduleSummary() {
  const intl = useIntl()
  const { card, periodicity, initialDate, finalDate } = useParams<'CardsRechargesEditScheduleSummary'>()

  return (
    <OperationsSummary
      titleId="cards.operations.recharge-schedule"
      steps={2}
      card={card}
      rows={[
        [{ labelId: 'cards.schedule.periodicity', value: periodicity }],
        [
          { labelId: 'cards.schedule.startDate', value: parseRelativeDate(initialDate, intl).date },
          { labelId: 'cards.schedule.endDate', value: parseRelativeDate(finalDate, intl).date },
        ],
      ]}
    />
  )
}
