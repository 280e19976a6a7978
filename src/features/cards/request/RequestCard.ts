import type { CardRequestResult } from '@/api/records/cardRequests'
import type { DebitAccount } from '@/features/accounts/types'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { StatusParams, SummaryParams } from '@/reducers/confirmations'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'
import type { CardProductEntry } from './catalogue'
import type { CardOrder, ChosenProduct, CreditOrder } from './params'

declare global {
  interface Routes {
    RequestCardProducts: undefined
    RequestCardProductsDetails: { item: CardProductEntry }
    RequestCardcreditStepOne: ChosenProduct
    RequestCardcreditStepTwo: ChosenProduct & { amount: string; account: DebitAccount }
    RequestCardcreditSummary: CreditOrder & SummaryParams
    RequestCarddebitStepOne: ChosenProduct
    RequestCarddebitSummary: CardOrder & SummaryParams
    RequestCarddebitStatus: Routes['RequestCardStatus']
    RequestCardStatus: CardOrder & StatusParams<CardRequestResult>
  }
}

const Status = Scene(lazy(() => import('./RequestStatusScreen')))

export const RequestCard = createStackNavigator({
  RequestCardProducts: {
    screen: Scene(
      lazy(() => import('./CatalogueScreen')),
      { barStyle: 'light-content' },
    ),
  },
  RequestCardProductsDetails: { screen: Scene(lazy(() => import('./ProductDetailsScreen'))) },
  RequestCardcreditStepOne: { screen: Scene(lazy(() => import('./CreditStepOneScreen'))) },
  RequestCardcreditStepTwo: { screen: Scene(lazy(() => import('./CreditStepTwoScreen'))) },
  RequestCardcreditSummary: { screen: Scene(lazy(() => import('./CreditSummaryScreen'))) },
  RequestCarddebitStepOne: { screen: Scene(lazy(() => import('./DebitStepOneScreen'))) },
  RequestCarddebitSummary: { screen: Scene(lazy(() => import('./DebitSummaryScreen'))) },
  RequestCarddebitStatus: { screen: Status },
  RequestCardStatus: { screen: Status },
})
