import type { SavingsType } from '@/utils/constants'

/** The first-time setup's two screens count as steps of the first goal. */
export const stepsBefore = (setupCompleted: boolean) => (setupCompleted ? 0 : 2)

/** Name, goal and summary, with the initial amount and the plan where there are any. */
export const countSteps = (savingsType: SavingsType, hasInitialAmount = false, setupCompleted = true) =>
  stepsBefore(setupCompleted) + 3 + Number(hasInitialAmount) + Number(savingsType === 'automatic')

/** Until the customer chooses an automatic goal. */
export const FIRST_GOAL_STEPS = countSteps('manual', true, false)
