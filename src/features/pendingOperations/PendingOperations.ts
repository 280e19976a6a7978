import type { ApprovalResult } from '@/api/records/pendingOperations'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { StatusParams } from '@/reducers/confirmations'
import Scene from '@/ui/screen/Scene'
import type { PendingOperationActionType } from '@/utils/businessConstants'
import { lazy } from '@/utils/lazy'

declare global {
  interface Routes {
    PendingOperationsContainer: undefined
    PendingOperationsStatus: { type: PendingOperationActionType } & StatusParams<{ approvalStatus: ApprovalResult[] }>
  }
}

export const PendingOperations = createStackNavigator({
  PendingOperationsContainer: {
    screen: Scene(
      lazy(() => import('./PendingOperationsScreen')),
      { barStyle: 'light-content' },
    ),
  },
  PendingOperationsStatus: { screen: Scene(lazy(() => import('./PendingOperationsStatusScreen'))) },
})
