import type { DeliveryBranch } from '@/api/records/branches'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { StatusParams } from '@/reducers/confirmations'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'
import type { CheckAccount, Priced } from './params'

declare global {
  interface Routes {
    ChecksContainer: undefined
    ChecksRequest: { account: CheckAccount }
    ChecksSummary: { branch: DeliveryBranch; numberOfLots: number } & Priced
    ChecksSummaryCancel: { checkNumber: string[]; motive: string } & Priced
    ChecksStatus: StatusParams
    ChecksStatusCancel: { checkNumber: string[] } & StatusParams
  }
}

export const routeConfig = {
  ChecksContainer: {
    screen: Scene(
      lazy(() => import('./query/ChecksQueryScreen')),
      { barStyle: 'light-content' },
    ),
  },
  ChecksRequest: { screen: Scene(lazy(() => import('./request/ChecksRequestScreen'))) },
  ChecksSummary: { screen: Scene(lazy(() => import('./request/ChecksSummaryScreen'))) },
  ChecksSummaryCancel: { screen: Scene(lazy(() => import('./cancel/ChecksSummaryCancelScreen'))) },
  ChecksStatus: { screen: Scene(lazy(() => import('./request/ChecksStatusScreen'))) },
  ChecksStatusCancel: { screen: Scene(lazy(() => import('./cancel/ChecksStatusCancelScreen'))) },
}

export const Checks = createStackNavigator(routeConfig)
