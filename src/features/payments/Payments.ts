import { createStackNavigator } from '@/navigation/createStackNavigator'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { placeholderScreen } from '@/ui/screen/placeholderScreen'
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

const StepZero = placeholderScreen('payments.title')

export const PaymentsRouter = createSwitchNavigator({
  ServicePayments: {
    screen: createStackNavigator({ ServicePaymentsStepZero: { screen: StepZero, params: { type: 'service' } } }),
  },
  PhonePayments: {
    screen: createStackNavigator({ PhonePaymentsStepZero: { screen: StepZero, params: { type: 'phonePayment' } } }),
  },
  PhoneAccountPayments: {
    screen: createStackNavigator({
      PhoneAccountPaymentsStepZero: { screen: StepZero, params: { type: 'phoneAccount' } },
    }),
  },
  TaxesPayments: { screen: createStackNavigator({ TaxesPaymentsStepZero: { screen: StepZero } }) },
  AngolaPayments: { screen: createStackNavigator({ AngolaPaymentsTab: { screen: StepZero } }) },
})
