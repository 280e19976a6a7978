import dayjs from 'dayjs'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { labelOf } from '@/i18n/labelOf'
import type { MessageId } from '@/i18n/messages'
import { useToday } from '@/ui/dates/useToday'
import { Recap, RecapColumns, RecapRow } from '@/ui/form/Recap'
import { parseDate } from '@/utils/dateUtils'
import { parseDateTimes } from '@/utils/formatters'
import { amountLabel } from '../amountLabel'
import { exactAmount } from '../amounts'
import type { ShownPlan } from '../params'
import PerDay from './PerDay'
import { getDailyAmount, getFirstTransferDate, withDayOfMonth } from './savingsPlanCalculator'

type Props = { plan: ShownPlan; nextScheduledDate?: string; remaining: number }

/**
 * Where nobody tells the next transfer, it is taken to fall on the weekday or the day of the final date. So it is where
 * the day that is told has passed, as while the transfers were suspended.
 */
function nextTransferOf({ firstTransferDate, transferFrequency, objectiveDate }: ShownPlan, nextScheduledDate = '') {
  const told = parseDate(firstTransferDate ?? nextScheduledDate)
  const objective = parseDate(objectiveDate)
  if (told && !told.isBefore(dayjs(), 'day')) return { next: told, dayOfMonth: told.date() }
  if (!objective) return {}
  const dayOfMonth = objective.date()
  const start = transferFrequency === 'weekly' ? dayjs().day(objective.day()) : withDayOfMonth(dayjs(), dayOfMonth)
  return { next: getFirstTransferDate(transferFrequency, start), dayOfMonth }
}

/** A plan, as a summary shows it. */
export default function PlanRecap({ plan, nextScheduledDate, remaining }: Props) {
  const intl = useIntl()
  useToday()
  const text = (id: MessageId) => intl.formatMessage({ id })
  const { transferFrequency: frequency, transferAmount, lastTransferAmount, objectiveDate } = plan
  const dayLabel = labelOf(intl, 'savings.day', frequency)
  const upcoming = nextTransferOf(plan, nextScheduledDate)
  const next = upcoming.next?.toDate()
  // The next transfer falls on another one where its month lacks the plan's.
  const dayOfMonth = plan.transferDay ?? upcoming.dayOfMonth
  const final = parseDate(objectiveDate)?.toDate()
  const dailyAmount = plan.dailyAmount || getDailyAmount(objectiveDate, remaining)

  return (
    <Recap transparent>
      <RecapColumns>
        <RecapRow label={text('savings.periodicity')} value={labelOf(intl, 'app.periodicity', frequency)} />
        {dayLabel && (
          <RecapRow
            label={dayLabel}
            value={frequency === 'weekly' ? parseDateTimes(next, intl).timeOfWeek : dayOfMonth?.toString()}
            align="right"
          />
        )}
      </RecapColumns>
      <RecapColumns>
        <View>
          <RecapRow label={amountLabel(frequency, intl)} value={exactAmount(transferAmount, intl)} />
          <PerDay frequency={frequency} amount={dailyAmount} />
        </View>
        <RecapRow label={text('savings.finalDate')} value={final && intl.formatDate(final)} align="right" />
      </RecapColumns>
      <RecapColumns>
        <RecapRow label={text('savings.transfer.next')} value={next && intl.formatDate(next)} />
        {lastTransferAmount && lastTransferAmount !== transferAmount ? (
          <RecapRow label={text('savings.transfer.last')} value={exactAmount(lastTransferAmount, intl)} align="right" />
        ) : null}
      </RecapColumns>
    </Recap>
  )
}
