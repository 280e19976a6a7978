/*
 * Registers the stack of a deposit operation, which runs from form to summary to status, and
 * declares the params of its routes. The two later routes carry the whole order, so what was sent
 * can be shown without going back to the form.
 */
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { StatusParams, SummaryParams } from '@/reducers/confirmations'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'
import type { TermOperationResult } from '../types'
import type { OperationParams, TermOrder } from './params'

/**
 * Merged into the global `Routes`, so that `useParams` can be typed by route name.
 */
declare global {
  interface Routes {
    TermAccountsOperations: OperationParams
    TermAccountsOperationsContainer: OperationParams
    TermAccountsOperationSummaryContainer: TermOrder & SummaryParams
    TermAccountsOperationStatusContainer: TermOrder & StatusParams<TermOperationResult>
  }
}

export const TermAccountsOperations = createStackNavigator({
  TermAccountsOperationsContainer: { screen: Scene(lazy(() => import('./TermOperationScreen'))) },
  TermAccountsOperationSummaryContainer: { screen: Scene(lazy(() => import('./TermOperationSummaryScreen'))) },
  TermAccountsOperationStatusContainer: { screen: Scene(lazy(() => import('./TermOperationStatusScreen'))) },
})
