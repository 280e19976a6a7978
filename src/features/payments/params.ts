import type { Numeric } from '@/api/records/money'
import type { PaymentProduct, PaymentResult } from '@/api/records/payments'
import type { DebitAccount } from '@/features/accounts/types'
import type { FieldsToSave } from '@/features/frequentOperations/actions'
import type { SavedPayment, SavedTaxTransfer } from '@/features/frequentOperations/types'
import type { Preset } from '@/navigation/routes'
import type { StatusParams, SummaryParams } from '@/reducers/confirmations'
import type { PaymentType } from '@/utils/businessConstants'
import type { KindRoute } from './paymentKinds'
import type { EntityKind, Payee } from './types'

/** A saved payment to fill the form with. It is taken in whenever it is another object than before. */
export type ReuseParams = { frequentOperation?: SavedPayment | SavedTaxTransfer; initialRouteName?: KindRoute }

/** What every step hands on to the status. */
type Origin = {
  /** The values are those of a saved payment, which needs no second saving. */
  reusing: boolean
  /** Only among the grouped payments: opens their tabs anew. */
  resetNavigation?: () => void
}

export type StepZeroParams = ReuseParams & Preset<{ type: EntityKind }>

/** `type` is the kind of the screens. The payment is of its entity's: the service screens pay every kind. */
export type StepOneParams = Origin &
  Preset<{ type: EntityKind }> & {
    account: DebitAccount
    entity: Payee
    product?: PaymentProduct
    reference: string
    /** Of a saved payment. */
    amount?: Numeric
  }

export type PaymentSummaryParams = SummaryParams & {
  debitAccount: DebitAccount
  entity: Payee
  product?: PaymentProduct
  reference?: string
  amount: Numeric
}

export type PaymentStatusParams = Origin &
  StatusParams<PaymentResult> & {
    type: PaymentType
    entityType?: EntityKind
    fields: FieldsToSave
    /** The number of the account. */
    paidFrom: string
  }

export type EntitySearchParams = {
  paymentType: EntityKind
  onSelect: (entity: Payee) => void
}

export type SavedPaymentsParams = { paymentType: SavedPayment['paymentType'] }

export type TaxPaymentParams = Origin & {
  isTransfer: boolean
  account: DebitAccount
  reference: string
  taxIdNumber: string
  destinationAccount: string
  beneficiaryName: string
  amount?: Numeric
  description?: string
  originEmail?: string
}

export type DatedTaxPaymentParams = TaxPaymentParams & { amount: Numeric; transferDate: string }

/** `optional` says whether the description and the e-mail were on show. */
export type TaxSummaryParams = DatedTaxPaymentParams &
  SummaryParams<Pick<PaymentResult, 'expenses'>> & { optional?: boolean }
