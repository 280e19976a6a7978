import type { IntlShape } from 'react-intl'
import type { RechargeSchedule } from '@/api/records/recharges'
import { getAccounts } from '@/features/accounts/selectors'
import { useAppSelector } from '@/reducers/hooks'
import { UNIQUE } from '@/ui/dates/schedule'
import { formatAmount, isSameAccount, nameWithCode } from '@/utils/formatters'
import type { OperationRow } from '../operations/OperationRows'
import type { Recharge } from '../params'

/** How much, and when. */
export const chargeInformation = ({ amount, schedule }: Recharge, intl: IntlShape): OperationRow[] => [
  [
    { labelId: 'cards.recharge.charge', value: formatAmount(amount, intl) },
    schedule.periodId !== UNIQUE && { labelId: 'cards.recharge.periodicity', value: schedule.periodicity },
  ],
  [
    { labelId: schedule.endDate ? 'cards.recharge.startDate' : 'cards.recharge.date', value: schedule.startDate },
    schedule.endDate !== undefined && { labelId: 'cards.recharge.endDate', value: schedule.endDate },
  ],
]

/** Tells a plan from the card's others, which may run on the same days. */
export const planInformation = (
  { amount, description }: Pick<RechargeSchedule, 'amount' | 'description'>,
  intl: IntlShape,
): OperationRow => [
  { labelId: 'cards.recharge.charge', value: formatAmount(amount, intl) },
  { labelId: 'cards.recharge.description', value: description },
]

/** The account that a changed plan goes out with. */
export function useAccountInformation(accountNumber = ''): OperationRow {
  const name = useAppSelector(
    state =>
      Object.values(getAccounts(state).entities).find(({ number }) => isSameAccount(number, accountNumber))?.name,
  )
  return [{ labelId: 'cards.details.account', value: nameWithCode(name, accountNumber) }]
}
