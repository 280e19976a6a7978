import type { IntlShape } from 'react-intl'
import type { RechargeSchedule } from '@/api/records/recharges'
import { UNIQUE } from '@/ui/dates/schedule'
import { formatAmount } from '@/utils/formatters'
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
