import type { RecoverWithdrawalBody, WithdrawalBody, WithdrawalResult } from '@/api/records/cardless'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { StatusParams, SummaryParams } from '@/reducers/confirmations'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'

/** The secret code goes to the bank, and nowhere else. */
type OrderValues = Omit<WithdrawalBody, 'secretCode'>

declare global {
  interface Routes {
    /** Opens at the first card, unless one is named. */
    CardlessWithdrawalContainer: { cardNumber?: string }
    CardlessWithdrawalRequest: { cardNumber: string }
    CardlessWithdrawalSummary: OrderValues & SummaryParams
    CardlessWithdrawalCancelationStatus: { order: RecoverWithdrawalBody } & StatusParams
    CardlessWithdrawalStatus: OrderValues & StatusParams<WithdrawalResult>
  }
}

export const CardlessWithdrawal = createStackNavigator({
  CardlessWithdrawalContainer: {
    screen: Scene(
      lazy(() => import('./orders/CardlessWithdrawalScreen')),
      { barStyle: 'light-content' },
    ),
  },
  CardlessWithdrawalRequest: { screen: Scene(lazy(() => import('./request/RequestScreen'))) },
  CardlessWithdrawalSummary: { screen: Scene(lazy(() => import('./request/RequestSummaryScreen'))) },
  CardlessWithdrawalCancelationStatus: { screen: Scene(lazy(() => import('./orders/CancelationStatusScreen'))) },
  CardlessWithdrawalStatus: { screen: Scene(lazy(() => import('./request/RequestStatusScreen'))) },
})
