import type { CreateTermAccountBody, TermDepositComponent, TermDepositResult } from '@/api/records/termDeposits'
import type { DebitAccount } from '@/features/accounts/types'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { StatusParams, SummaryParams } from '@/reducers/confirmations'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'

type ChosenProduct = { productId: string; component: Omit<TermDepositComponent, 'imageID' | 'description'> }

type Funding = { amount: string; account: DebitAccount }

/** `days` is the text that was typed, or the number of a fixed term. */
type Term = { days: string | number; initialDate: string; interestCurrentAccount: DebitAccount }

/** `component` is its name. */
type Order = Term & { amount: string; currentAccount: DebitAccount; component: string }

declare global {
  interface Routes {
    RequestSavingProduct: undefined
    RequestSavingComponent: { productTitle: string; productId: string }
    RequestSavingStepZero: ChosenProduct
    RequestSavingStepOne: ChosenProduct & Funding
    RequestSavingStepTwo: ChosenProduct & Funding & Term
    RequestSavingSummary: Order & SummaryParams<Pick<TermDepositResult, 'interestRate' | 'transferDate'>>
    RequestSavingStatus: CreateTermAccountBody & StatusParams<Pick<TermDepositResult, 'newTermAccount'>>
  }
}

const onGradient = { barStyle: 'light-content' } as const
const Product = lazy(() => import('./ProductScreen'))
const Component = lazy(() => import('./ComponentScreen'))

export const RequestSavingsRouter = createStackNavigator({
  RequestSavingProduct: { screen: Scene(Product, onGradient) },
  RequestSavingComponent: { screen: Scene(Component, onGradient) },
  RequestSavingStepZero: { screen: Scene(lazy(() => import('./AmountScreen'))) },
  RequestSavingStepOne: { screen: Scene(lazy(() => import('./TermScreen'))) },
  RequestSavingStepTwo: { screen: Scene(lazy(() => import('./DocumentScreen'))) },
  RequestSavingSummary: { screen: Scene(lazy(() => import('./DepositSummaryScreen'))) },
  RequestSavingStatus: { screen: Scene(lazy(() => import('./DepositStatusScreen'))) },
})
