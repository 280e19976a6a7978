import type { ComponentType } from 'react'
import type { CardBlockResult, CashAdvanceResult, PaymentOptionBody } from '@/api/records/cards'
import type { ChangeRechargeScheduleBody, RechargeResult, RechargeSchedule } from '@/api/records/recharges'
import type { DebitAccount } from '@/features/accounts/types'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { StatusParams, SummaryParams } from '@/reducers/confirmations'
import Scene from '@/ui/screen/Scene'
import type { CardAction } from '@/utils/businessConstants'
import { lazy } from '@/utils/lazy'
import type { CardOperationParams, DetailsParams, Recharge } from './params'
import type { StoredCard } from './types'

declare global {
  interface Routes {
    CardsContainer: undefined
    CardsDetails: DetailsParams
    CardsDetailsContainer: DetailsParams
    CardsOperations: Pick<CardOperationParams, 'card' | 'cardType' | 'currency'>
    CardsStatus: { card: StoredCard; operation: CardAction } & StatusParams<
      RechargeResult & CashAdvanceResult & CardBlockResult
    >
    CardsBlock: CardOperationParams
    CardsChangeDailyLimitStepOne: CardOperationParams
    CardsChangeDailyLimitSummary: { card: StoredCard; newLimit: number } & SummaryParams
    CardsPaymentOptionStepOne: CardOperationParams
    CardsPaymentOptionStepTwo: { card: StoredCard; creditAccountCardNumber: string; currency?: string }
    CardsPaymentOptionsSummary: { card: StoredCard; option: PaymentOptionBody } & SummaryParams
    CardsLimitStepOne: CardOperationParams
    CardsLimitSummary: { card: StoredCard; newLimit: number } & SummaryParams
    CardsCashAdvanceStepOne: CardOperationParams
    CardsCashAdvanceStepTwo: { card: StoredCard; amount: number }
    CardsCashAdvanceSummary: { card: StoredCard; amount: number; description: string } & SummaryParams
    CardsPaymentStepOne: CardOperationParams
    CardsPaymentSummary: { card: StoredCard; account: DebitAccount; amount: number } & SummaryParams
    CardsRechargeStepOne: CardOperationParams
    CardsRechargeStepTwo: Recharge
    CardsRechargeSummary: Recharge & { description: string; observations: string } & SummaryParams
    CardsRechargesPrevious: CardOperationParams
    CardsRechargesSchedule: CardOperationParams
    CardsRechargesScheduleCancel: { card: StoredCard; schedule: RechargeSchedule } & SummaryParams
    CardsRechargesEditSchedule: { card: StoredCard; recharge: RechargeSchedule }
    CardsRechargesEditScheduleSummary: { card: StoredCard } & ChangeRechargeScheduleBody & SummaryParams
  }
}

/** The first screen of an operation, or their menu. */
const operation = (load: () => Promise<{ default: ComponentType }>) =>
  Scene(
    lazy(async () => {
      const [{ withCurrentCard }, { default: Screen }] = await Promise.all([
        import('./operations/withCurrentCard'),
        load(),
      ])
      return { default: withCurrentCard(Screen) }
    }),
  )

const CardsDetails = createStackNavigator({
  CardsDetailsContainer: {
    screen: Scene(
      lazy(() => import('./details/CardDetailsScreen')),
      { background: true },
    ),
  },
  CardsOperations: { screen: operation(() => import('./operations/CardsOperationsScreen')) },
  CardsStatus: { screen: Scene(lazy(() => import('./operations/CardsStatusScreen'))) },
  CardsBlock: { screen: operation(() => import('./debit/BlockScreen')) },
  CardsChangeDailyLimitStepOne: { screen: operation(() => import('./debit/DailyLimitScreen')) },
  CardsChangeDailyLimitSummary: { screen: Scene(lazy(() => import('./debit/DailyLimitSummaryScreen'))) },
  CardsPaymentOptionStepOne: { screen: operation(() => import('./credit/PaymentOptionStepOneScreen')) },
  CardsPaymentOptionStepTwo: { screen: Scene(lazy(() => import('./credit/PaymentOptionStepTwoScreen'))) },
  CardsPaymentOptionsSummary: { screen: Scene(lazy(() => import('./credit/PaymentOptionSummaryScreen'))) },
  CardsLimitStepOne: { screen: operation(() => import('./credit/LimitScreen')) },
  CardsLimitSummary: { screen: Scene(lazy(() => import('./credit/LimitSummaryScreen'))) },
  CardsCashAdvanceStepOne: { screen: operation(() => import('./credit/CashAdvanceStepOneScreen')) },
  CardsCashAdvanceStepTwo: { screen: Scene(lazy(() => import('./credit/CashAdvanceStepTwoScreen'))) },
  CardsCashAdvanceSummary: { screen: Scene(lazy(() => import('./credit/CashAdvanceSummaryScreen'))) },
  CardsPaymentStepOne: { screen: operation(() => import('./credit/PaymentScreen')) },
  CardsPaymentSummary: { screen: Scene(lazy(() => import('./credit/PaymentSummaryScreen'))) },
  CardsRechargeStepOne: { screen: operation(() => import('./recharge/RechargeStepOneScreen')) },
  CardsRechargeStepTwo: { screen: Scene(lazy(() => import('./recharge/RechargeStepTwoScreen'))) },
  CardsRechargeSummary: { screen: Scene(lazy(() => import('./recharge/RechargeSummaryScreen'))) },
  CardsRechargesPrevious: { screen: operation(() => import('./recharge/PreviousRechargesScreen')) },
  CardsRechargesSchedule: { screen: operation(() => import('./recharge/ScheduleListScreen')) },
  CardsRechargesScheduleCancel: { screen: Scene(lazy(() => import('./recharge/CancelScheduleScreen'))) },
  CardsRechargesEditSchedule: { screen: Scene(lazy(() => import('./recharge/EditScheduleScreen'))) },
  CardsRechargesEditScheduleSummary: { screen: Scene(lazy(() => import('./recharge/EditScheduleSummaryScreen'))) },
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
