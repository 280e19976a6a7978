import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import GoalRecap, { type GoalFigures } from './GoalRecap'
import type { ShownPlan } from './params'
import PlanRecap from './plan/PlanRecap'

type Props = GoalFigures & {
  title: string
  steps: number
  /** None for a manual goal. */
  plan?: ShownPlan
  /** As the bank tells it, for a plan that is not a new one. */
  nextScheduledDate?: string
  /** Sends a plain order. Without it the button confirms the order that led here. */
  onSubmit?: () => unknown
}

/** The summary of a goal that is created, edited, suspended or reactivated. */
export default function DSavingsSummary({ title, steps, plan, nextScheduledDate, onSubmit, ...goal }: Props) {
  const { amount, initialAmount = 0, currentAmount = 0 } = goal
  return (
    <SummaryScreen
      {...{ title, steps, onSubmit }}
      DetailsComponent={<GoalRecap {...goal} transparent />}
      ExpensesComponent={
        plan && <PlanRecap {...{ plan, nextScheduledDate }} remaining={amount - initialAmount - currentAmount} />
      }
    />
  )
}
