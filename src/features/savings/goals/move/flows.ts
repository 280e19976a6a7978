import type { Permission } from '@/api/Permissions'
import type { GoalSaving } from '@/api/records/savings'
import { otherSides } from '../selectors'

/** The three flows that move money between a goal and an account or another goal, and the right that each way takes. */
export const flows = {
  reinforce: {
    titleId: 'savings.reinforce',
    operationType: 'reinforce',
    route: 'SavingsReinforce',
    amountRoute: 'SavingsReinforceStepOne',
    summaryRoute: 'SavingsReinforceSummary',
    rights: { account: 'reinforceSaving', savings: 'savingTransfers' },
  },
  mobilize: {
    titleId: 'savings.title.mobilize',
    operationType: 'mobilize',
    route: 'SavingsMobilize',
    amountRoute: 'SavingsMobilizeStepOne',
    summaryRoute: 'SavingsMobilizeSummary',
    rights: { account: 'mobilizeSaving', savings: 'savingTransfers' },
  },
  finish: {
    titleId: 'savings.title.finish',
    operationType: 'mobilize',
    route: 'SavingsFinish',
    amountRoute: 'SavingsFinishStepOneContainer',
    summaryRoute: 'SavingsFinishSummaryContainer',
    rights: { account: 'terminateSavingToAccount', savings: 'terminateSavingToSaving' },
  },
} as const

export type Flow = keyof typeof flows

/** The rights of which each opens a way through the flow. A goal that holds nothing has nothing to bring to another. */
export function rightsTo(flow: Flow, { id, currentAmount }: GoalSaving, goals: GoalSaving[]): Permission[] {
  const { operationType, rights } = flows[flow]
  const hasMoney = operationType === 'reinforce' || currentAmount > 0
  const hasOther = otherSides(goals, id, operationType).length > 0
  return hasMoney && hasOther ? [rights.account, rights.savings] : [rights.account]
}

/** The other side's kind, the amount and the summary. */
export const stepsOf = (skipToStepOne?: boolean) => (skipToStepOne ? 2 : 3)
