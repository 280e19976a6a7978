import type { GoalSaving } from '@/api/records/savings'
import type { RouteDescriptor } from '@/navigation/routes'
import type { OpenedGoal } from '../params'
import { otherSides } from '../selectors'

export type Operation = 'edit' | 'reinforce' | 'mobilize' | 'suspendReactivate' | 'finish'

/** Where each operation on a goal begins. A flow leaves out the steps that would have nothing to ask. */
export function operationRoutes(saving: OpenedGoal['saving'], goals: GoalSaving[]): Record<Operation, RouteDescriptor> {
  const params = { saving }
  const atAmount = { saving, skipToStepOne: true }
  const hasSource = otherSides(goals, saving.id, 'reinforce').length > 0
  const hasDestination = otherSides(goals, saving.id, 'mobilize').length > 0
  const finishWithMoney: RouteDescriptor = hasDestination
    ? { routeName: 'SavingsFinish', params }
    : { routeName: 'SavingsFinishStepOneContainer', params: atAmount }

  return {
    edit: { routeName: 'SavingsEdit', params },
    reinforce: hasSource
      ? { routeName: 'SavingsReinforce', params }
      : { routeName: 'SavingsReinforceStepOne', params: atAmount },
    mobilize: hasDestination
      ? { routeName: 'SavingsMobilize', params }
      : { routeName: 'SavingsMobilizeStepOne', params: atAmount },
    suspendReactivate: {
      routeName: 'SavingsStatusUpdateSummary',
      params: { saving, status: saving.transferState === 'suspended' ? 'active' : 'suspended' },
    },
    finish:
      saving.currentAmount === 0
        ? { routeName: 'SavingsFinishSummaryContainer', params: { saving, amount: 0, skipToSummary: true } }
        : finishWithMoney,
  }
}
