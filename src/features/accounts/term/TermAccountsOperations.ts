import type { TermAccount } from '@/api/records/accounts'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { StatusParams, SummaryParams } from '@/reducers/confirmations'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'
import type { DebitAccount, TermOperationResult } from '../types'

export type TermOperationType = 'reinforce' | 'mobilize'

type OperationParams = {
  operationType: TermOperationType
  termAccount: TermAccount
  accountType: 'term'
  /** An operation has run since the deposit was listed, so its balance must be asked for again. */
  isOutOfDate?: boolean
}

/** What the form sent, for the summary and the status. */
export type TermOrder = Omit<OperationParams, 'isOutOfDate'> & {
  /** Where the money comes from. */
  account: DebitAccount
  destinationAccount: string
  amount: number
  date: string
}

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
