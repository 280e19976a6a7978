/*
 * Shows the edited schedule for a last look, as the second of two steps. Its params are the body
 * of the order, which is why the dates are called `initialDate` and `finalDate` here. Nothing is
 * sent from this screen: without `onSubmit`, the button opens the order's confirmation.
 */
import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { formatDay } from '@/utils/formatters'
import OperationsSummary from '../operations/OperationsSummary'
import { planInformation, useAccountInformation } from './chargeInformation'

export default function DCardsRechargesEditScheduleSummary() {
  const intl = useIntl()
  const { card, accountNumber, amount, description, periodicity, initialDate, finalDate } =
    useParams<'CardsRechargesEditScheduleSummary'>()
  const accountInformation = useAccountInformation(accountNumber)

  return (
    <OperationsSummary
      titleId="cards.operations.recharge-schedule"
      steps={2}
      card={card}
      rows={[
        accountInformation,
        planInformation({ amount, description }, intl),
        [{ labelId: 'cards.schedule.periodicity', value: periodicity }],
        [
          { labelId: 'cards.schedule.startDate', value: formatDay(initialDate, intl) },
          { labelId: 'cards.schedule.endDate', value: formatDay(finalDate, intl) },
        ],
      ]}
    />
  )
}
