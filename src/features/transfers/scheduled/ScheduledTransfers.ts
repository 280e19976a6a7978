/*
 * Declares the params of the three scheduled transfer routes and builds the stack that holds them:
 * the list, the summary of a cancellation and its status. Each screen is imported lazily.
 */
import type { TransferResult } from '@/api/records/transfers'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { Preset } from '@/navigation/routes'
import type { StatusParams, SummaryParams } from '@/reducers/confirmations'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'
import type { ScheduledTransfer } from './params'

declare global {
  // Declaration merging adds these names to the global Routes interface, so they must stay the
  // same as the keys of the navigator below.
  interface Routes {
    ScheduledTransferContainer: Preset<{ isQueryOnly: false }>
    TransfersScheduledSummary: ScheduledTransfer & SummaryParams
    TransfersScheduledStatus: { transferNumber: string } & StatusParams<TransferResult>
  }
}

export const ScheduledTransferRouter = createStackNavigator({
  ScheduledTransferContainer: {
    screen: Scene(
      lazy(() => import('./ScheduledTransfersScreen')),
      { barStyle: 'light-content' },
    ),
    params: { isQueryOnly: false },
  },
  TransfersScheduledSummary: { screen: Scene(lazy(() => import('./ScheduledSummaryScreen'))) },
  TransfersScheduledStatus: { screen: Scene(lazy(() => import('./ScheduledStatusScreen'))) },
})
