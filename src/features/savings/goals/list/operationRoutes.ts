import type { GoalSaving } from '@/api/records/savings'
import type { RouteDescriptor } from '@/navigation/routes'
import { type Flow, flows, rightsTo } from '../move/flows'
import type { OpenedGoal } from '../params'

export type Operation = 'edit' | 'reinforce' | 'mobilize' | 'suspendReactivate' | 'finish'

/** Where each operation on a goal begins. A flow leaves out the steps that would have nothing to ask. */
export function operationRoutes(
  saving: OpenedGoal['saving'],
  goals: GoalSaving[],
  permissions: readonly string[],
): Record<Operation, RouteDescriptor> {
  const params = { saving }

  function begin(flow: Flow): RouteDescriptor {
    const { route, amountRoute, rights } = flows[flow]
    const held = rightsTo(flow, saving, goals).filter(right => permissions.includes(right))
    if (held.length > 1) return { routeName: route, params }
    return { routeName: amountRoute, params: { saving, skipToStepOne: true, isTransfer: held[0] === rights.savings } }
  }

  return {
    edit: { routeName: 'SavingsEdit', params },
    reinforce: begin('reinforce'),
    mobilize: begin('mobilize'),
    suspendReactivate: {
      routeName: 'SavingsStatusUpdateSummary',
      params: { saving, status: saving.transferState === 'suspended' ? 'active' : 'suspended' },
    },
    finish:
      saving.currentAmount === 0
        ? { routeName: 'SavingsFinishSummaryContainer', params: { saving, amount: 0, skipToSummary: true } }
        : begin('finish'),
  }
}
