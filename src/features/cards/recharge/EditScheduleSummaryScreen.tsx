import { useIntl } from 'react-intl'
import { getAccounts } from '@/features/accounts/selectors'
import { useParams } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import { formatDay, isSameAccount, nameWithCode } from '@/utils/formatters'
import OperationsSummary from '../operations/OperationsSummary'
import { planInformation } from './chargeInformation'

export default function DCardsRechargesEditScheduleSummary() {
  const intl = useIntl()
  const { card, accountNumber, amount, description, periodicity, initialDate, finalDate } =
    useParams<'CardsRechargesEditScheduleSummary'>()
  const account = useAppSelector(state =>
    Object.values(getAccounts(state).entities).find(({ number }) => isSameAccount(number, accountNumber)),
  )

  return (
    <OperationsSummary
      titleId="cards.operations.recharge-schedule"
      steps={2}
      card={card}
      rows={[
        [{ labelId: 'cards.details.account', value: nameWithCode(account?.name, accountNumber) }],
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
