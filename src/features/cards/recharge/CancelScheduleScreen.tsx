/*
 * Shows a scheduled recharge before it is cancelled: its plan, its dates, and its status beside
 * the card's own. It passes neither `steps` nor `onSubmit` to the shared summary, so the header
 * counts no steps and the button opens the order's confirmation.
 */
import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { formatDay } from '@/utils/formatters'
import OperationsSummary from '../operations/OperationsSummary'
import { planInformation } from './chargeInformation'

export default function DCardsRechargesCancel() {
  const intl = useIntl()
  const { card, schedule } = useParams<'CardsRechargesScheduleCancel'>()

  return (
    <OperationsSummary
      titleId="cards.schedule.cancel"
      card={card}
      rows={[
        planInformation(schedule, intl),
        [
          { labelId: 'cards.schedule.startDate', value: formatDay(schedule.startDate, intl) },
          { labelId: 'cards.schedule.endDate', value: formatDay(schedule.endDate, intl) },
        ],
        [
          { labelId: 'cards.schedule.status', value: schedule.statusDescription },
          { labelId: 'cards.status', value: card.situation },
        ],
      ]}
    />
  )
}
