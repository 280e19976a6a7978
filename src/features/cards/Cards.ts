import type { CardBlockResult, CardType, CashAdvanceResult } from '@/api/records/cards'
import type { RechargeResult } from '@/api/records/recharges'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { StatusParams, SummaryParams } from '@/reducers/confirmationsTypes'
import Scene from '@/ui/screen/Scene'
import type { CardAction } from '@/utils/businessConstants'
import { lazy } from '@/utils/lazy'
import type { StoredCard } from './types'

type DetailsParams = { cardId: string; cardType: CardType; currency?: string }

/** What the first route of every operation gets. */
export type CardOperationParams = {
  card: StoredCard
  operation: CardAction
  currency?: string
  /** The card's recharges may recur. */
  hasScheduleOperation: boolean
}

declare global {
  interface Routes {
    CardsContainer: undefined
    CardsDetails: DetailsParams
    CardsDetailsContainer: DetailsParams
    CardsOperations: { card: StoredCard; operations: CardAction[]; currency?: string }
    CardsStatus: { card: StoredCard; operation: CardAction } & StatusParams<
      RechargeResult & CashAdvanceResult & CardBlockResult
    >
    CardsBlock: CardOperationParams
    CardsChangeDailyLimitStepOne: CardOperationParams
    CardsChangeDailyLimitSummary: { card: StoredCard; newLimit: number } & SummaryParams
  }
}

const CardsDetails = createStackNavigator({
  CardsDetailsContainer: {
    screen: Scene(
      lazy(() => import('./details/CardDetailsScreen')),
      { background: true },
    ),
  },
  CardsOperations: { screen: Scene(lazy(() => import('./operations/CardsOperationsScreen'))) },
  CardsStatus: { screen: Scene(lazy(() => import('./operations/CardsStatusScreen'))) },
  CardsBlock: { screen: Scene(lazy(() => import('./debit/BlockScreen'))) },
  CardsChangeDailyLimitStepOne: { screen: Scene(lazy(() => import('./debit/DailyLimitScreen'))) },
  CardsChangeDailyLimitSummary: { screen: Scene(lazy(() => import('./debit/DailyLimitSummaryScreen'))) },
})

export const Cards = createStackNavigator({
  CardsContainer: {
    screen: Scene(
      lazy(() => import('./list/CardsScreen')),
      { barStyle: 'light-content' },
    ),
  },
  CardsDetails: { screen: CardsDetails },
})
