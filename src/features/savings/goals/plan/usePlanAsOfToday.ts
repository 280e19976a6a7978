import { useToday } from '@/ui/dates/useToday'
import type { PlanValues, SubmittedPlan } from '../params'
import { planAsOfToday, submittedPlan, type Target } from './planChanges'

/** The plan that a summary shows and is going to send. One that isn't to be sent stays as it is. */
export function usePlanAsOfToday(plan: SubmittedPlan | undefined, target: Target, own?: PlanValues) {
  useToday()
  return plan?.sendData ? submittedPlan(planAsOfToday(plan, target, own)) : plan
}
