import { createStackNavigator } from '@/navigation/createStackNavigator'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'
import type {
  DatedTaxPaymentParams,
  EntitySearchParams,
  PaymentStatusParams,
  PaymentSummaryParams,
  ReuseParams,
  SavedPaymentsParams,
  StepOneParams,
  StepZeroParams,
  TaxPaymentParams,
  TaxSummaryParams,
} from './params'

declare global {
  interface Routes {
    ServicePayments: undefined
    ServicePaymentsStepZero: StepZeroParams
    ServicePaymentsStepOne: StepOneParams
    ServicePaymentsSummary: PaymentSummaryParams
    ServicePaymentsStatus: PaymentStatusParams
    ServicePaymentsFrequent: SavedPaymentsParams

    PhonePayments: undefined
    PhonePaymentsStepZero: StepZeroParams
    PhonePaymentsStepOne: StepOneParams
    PhonePaymentsSummary: PaymentSummaryParams
    PhonePaymentsStatus: PaymentStatusParams
    PhonePaymentsFrequent: SavedPaymentsParams

    PhoneAccountPayments: undefined
    PhoneAccountPaymentsStepZero: StepZeroParams
    PhoneAccountPaymentsStepOne: StepOneParams
    PhoneAccountPaymentsSummary: PaymentSummaryParams
    PhoneAccountPaymentsStatus: PaymentStatusParams
    PhoneAccountPaymentsFrequent: SavedPaymentsParams

    TaxesPayments: undefined
    TaxesPaymentsStepZero: ReuseParams
    TaxesPaymentsStepOne: TaxPaymentParams
    TaxesPaymentsStepTwo: DatedTaxPaymentParams
    TaxesPaymentsSummary: TaxSummaryParams
    TaxesPaymentsStatus: PaymentStatusParams
    TaxesPaymentsFrequent: SavedPaymentsParams

    AngolaPayments: undefined
    AngolaPaymentsTab: ReuseParams

    PaymentsFrequent: SavedPaymentsParams
    PaymentSearch: undefined
    PaymentsSearch: undefined
    PaymentEntitySearch: EntitySearchParams
  }
}

const underGradient = { barStyle: 'light-content' } as const

const StepZero = Scene(
  lazy(() => import('./entity/PaymentStepZero')),
  underGradient,
)
const StepOne = Scene(lazy(() => import('./entity/PaymentStepOne')))
const summary = { screen: Scene(lazy(() => import('./entity/PaymentSummary'))) }
const status = { screen: Scene(lazy(() => import('./PaymentStatus'))) }

const frequent = {
  screen: createStackNavigator({
    PaymentsFrequent: { screen: Scene(lazy(() => import('./PaymentFrequentOperations'))) },
  }),
}
const search = {
  screen: createStackNavigator({
    PaymentEntitySearch: { screen: Scene(lazy(() => import('./search/PaymentEntitySearch'))) },
  }),
}

// What follows a kind's first step stands both in its own stack and in that of the grouped payments.

const service = {
  ServicePaymentsStepOne: { screen: StepOne, params: { type: 'service' } },
  ServicePaymentsSummary: summary,
  ServicePaymentsStatus: status,
  ServicePaymentsFrequent: frequent,
} as const

const phone = {
  PhonePaymentsStepOne: { screen: StepOne, params: { type: 'phonePayment' } },
  PhonePaymentsSummary: summary,
  PhonePaymentsStatus: status,
  PhonePaymentsFrequent: frequent,
} as const

const phoneAccount = {
  PhoneAccountPaymentsStepOne: { screen: StepOne, params: { type: 'phoneAccount' } },
  PhoneAccountPaymentsSummary: summary,
  PhoneAccountPaymentsStatus: status,
  PhoneAccountPaymentsFrequent: frequent,
} as const

const taxes = {
  TaxesPaymentsStepOne: { screen: Scene(lazy(() => import('./taxes/TaxesStepOne'))) },
  TaxesPaymentsStepTwo: { screen: Scene(lazy(() => import('./taxes/TaxesStepTwo'))) },
  TaxesPaymentsSummary: { screen: Scene(lazy(() => import('./taxes/TaxesSummary'))) },
  TaxesPaymentsStatus: status,
}

export const PaymentsRouter = createSwitchNavigator({
  ServicePayments: {
    screen: createStackNavigator({
      ServicePaymentsStepZero: { screen: StepZero, params: { type: 'service' } },
      ...service,
      PaymentSearch: search,
    }),
  },
  PhonePayments: {
    screen: createStackNavigator({
      PhonePaymentsStepZero: { screen: StepZero, params: { type: 'phonePayment' } },
      ...phone,
      PaymentSearch: search,
    }),
  },
  PhoneAccountPayments: {
    screen: createStackNavigator({
      PhoneAccountPaymentsStepZero: { screen: StepZero, params: { type: 'phoneAccount' } },
      ...phoneAccount,
      PaymentSearch: search,
    }),
  },
  TaxesPayments: {
    screen: createStackNavigator({
      TaxesPaymentsStepZero: {
        screen: Scene(
          lazy(() => import('./taxes/TaxesStepZero')),
          underGradient,
        ),
      },
      ...taxes,
      TaxesPaymentsFrequent: frequent,
    }),
  },
  PaymentsSearch: search,
  AngolaPayments: {
    screen: createStackNavigator({
      AngolaPaymentsTab: {
        screen: Scene(
          lazy(() => import('./AngolaPaymentsTabRouter')),
          { background: true },
        ),
      },
      ...service,
      ...phone,
      ...phoneAccount,
      ...taxes,
      PaymentsSearch: search,
    }),
  },
})
