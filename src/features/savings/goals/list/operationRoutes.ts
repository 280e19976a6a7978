import type { Permission } from '@/api/Permissions'
import type { GoalSaving } from '@/api/records/savings'
import type { RouteDescriptor } from '@/navigation/routes'
import { type Flow, flows } from '../move/flows'
import type { OpenedGoal } from '../params'
import { otherSides } from '../selectors'

export type Operation = 'edit' | 'reinforce' | 'mobilize' | 'suspendReactivate' | 'finish'

/** Where each operation on a goal begins. A flow leaves out the steps that would have nothing to ask. */
export function operationRoutes(
  saving: OpenedGoal['saving'],
  goals: GoalSaving[],
  permissions: readonly string[],
): Record<Operation, RouteDescriptor> {
  const params = { saving }
  const holds = (right: Permission) => permissions.includes(right)

  function begin(flow: Flow, toGoal: Permission, hasAccount = true): RouteDescriptor {
    const { route, amountRoute, operationType } = flows[flow]
    const isTransfer = holds(toGoal) && otherSides(goals, saving.id, operationType).length > 0
    if (isTransfer && hasAccount) return { routeName: route, params }
    return { routeName: amountRoute, params: { saving, skipToStepOne: true, isTransfer } }
  }

  return {
    edit: { routeName: 'SavingsEdit', params },
    reinforce: begin('reinforce', 'savingTransfers'),
    mobilize: begin('mobilize', 'savingTransfers'),
    suspendReactivate: {
      routeName: 'SavingsStatusUpdateSummary',
      params: { saving, status: saving.transferState === 'suspended' ? 'active' : 'suspended' },
    },
    finish:
      saving.currentAmount === 0
        ? { routeName: 'SavingsFinishSummaryContainer', params: { saving, amount: 0, skipToSummary: true } }
        : begin('finish', 'terminateSavingToSaving', holds('terminateSavingToAccount')),
  }
}
