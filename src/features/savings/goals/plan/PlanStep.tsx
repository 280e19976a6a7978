import { use } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { labelOf } from '@/i18n/labelOf'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Divider from '@/ui/base/Divider'
import PillChoice from '@/ui/buttons/PillChoice'
import CalendarDayPicker from '@/ui/dates/CalendarDayPicker'
import { useToday } from '@/ui/dates/useToday'
import FormGroup from '@/ui/form/FormGroup'
import { ScrollToTop } from '@/ui/form/formContexts'
import Step from '@/ui/form/Step'
import { parseDate } from '@/utils/dateUtils'
import GoalRecap, { type GoalFigures } from '../GoalRecap'
import Hint from '../Hint'
import type { PlanValues, SubmittedPlan } from '../params'
import FinalDateLink from './FinalDateLink'
import { planAsOfToday, planChanges, submittedPlan, type Target } from './planChanges'
import { roundAmount } from './savingsPlanCalculator'
import TransferAmountLink from './TransferAmountLink'
import WeekdayPicker from './WeekdayPicker'

type Props = GoalFigures & {
  title: string
  maxSteps: number
  /** The plan to start from, in place of a proposed one. */
  editData?: PlanValues
  onSubmit: (plan: SubmittedPlan) => unknown
}

/** Empty until the customer changes the plan, so that the one to start from is always today's. */
type Entries = { plan?: PlanValues }

const frequencies = ['monthly', 'weekly', 'daily'] as const

/** The last step before the summary of an automatic goal. */
export default function DSavingsAutomaticStepThree({ title, maxSteps, editData, onSubmit, ...goal }: Props) {
  const { amount, initialAmount = 0, currentAmount = 0 } = goal
  const target = { amount, saved: initialAmount + currentAmount }
  const planOf = ({ plan }: Entries) => planAsOfToday(plan, target, editData)
  // A goal that starts with some money is ordered from here, and the bank may ask for no confirmation.
  useToday()

  return (
    <Step<Entries>
      {...{ title, maxSteps }}
      step={maxSteps - 1}
      initialValues={{ plan: undefined }}
      basedOn={target}
      submitTestID="continue"
      // A small amount towards a vast goal ends in a year that no date can name.
      disableSubmit={entries => !parseDate(planOf(entries).objectiveDate)}
      onSubmit={entries => onSubmit(submittedPlan(planOf(entries)))}
    >
      {({ values, setValues }) => (
        <>
          <GoalRecap {...goal} currentAmount={currentAmount || undefined} />
          <PlanFields plan={planOf(values)} target={target} onChange={plan => setValues({ plan })} />
        </>
      )}
    </Step>
  )
}

function PlanFields({
  plan,
  target,
  onChange,
}: {
  plan: PlanValues
  target: Target
  onChange: (plan: PlanValues) => void
}) {
  const intl = useIntl()
  const scrollToTop = use(ScrollToTop)
  const { transferFrequency } = plan
  const dayLabel = labelOf(intl, 'savings.day', transferFrequency)
  const withNew = planChanges(plan, target)

  return (
    <>
      <View style={styles.fields}>
        <PillChoice
          aria-label={intl.formatMessage({ id: 'savings.periodicity' })}
          options={frequencies.map(testID => ({
            testID,
            label: intl.formatMessage({ id: `app.periodicity.${testID}` }),
          }))}
          selectedIndex={frequencies.indexOf(transferFrequency)}
          onChange={({ testID }) => {
            onChange(withNew.frequency(testID))
            scrollToTop()
          }}
        />
        <View style={styles.row}>
          <TransferAmountLink
            plan={plan}
            max={roundAmount(target.amount - target.saved)}
            onChange={amount => onChange(withNew.amount(amount))}
          />
          <FinalDateLink date={plan.objectiveDate} onChange={date => onChange(withNew.date(date))} />
        </View>
        <Divider />
        {dayLabel && (
          <FormGroup label={dayLabel} last>
            {transferFrequency === 'weekly' ? (
              <WeekdayPicker
                selected={plan.selectedWeekday}
                disabledWeekdays={plan.disabledWeekdays}
                onPress={weekday => onChange(withNew.weekday(weekday))}
              />
            ) : (
              <CalendarDayPicker
                label={dayLabel}
                selected={plan.selectedDay}
                disabledDays={plan.disabledDays}
                onPress={day => onChange(withNew.day(day))}
              />
            )}
          </FormGroup>
        )}
      </View>
      {dayLabel && <Hint id="savings.schedule.message" />}
    </>
  )
}

const styles = StyleSheet.create({
  fields: { rowGap: spacings.sm, paddingHorizontal: spacings.md, paddingTop: spacings.sm },
  row: { flexDirection: 'row', columnGap: spacings.sm },
})
