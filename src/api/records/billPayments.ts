/*
 * Types the lookups, payment bodies and results of DSTV, NetVend and top-up payments. For the last
 * two, a lookup offers services or products, and the body joins the chosen one to a shared base of
 * account, amount, currency and phone. Results are wrapped in `Outcome`, so a reply that still
 * waits for confirmation fits them too.
 */
import type { ValueOf } from '@/utils/valueOf'
import type { NetvendDetailsResponseStatusEnum } from '../enumerations'
import type { Numeric } from './money'
import type { Outcome } from './outcome'

export type DstvInformations = {
  customerName: string
  services: ('DUE_PAYMENT' | 'UPGRADE_DOWNGRADE' | 'BOX_OFFICE')[]
}

export type DstvDetails = { customerName: string; airTimeAccountNumber: string; requestId: string; accountType: string }

/**
 * The members match the codes in `DstvInformations` by name, `duePayment` with `DUE_PAYMENT` for
 * instance. Each may be absent, so check before reading.
 */
export type DstvFields = {
  duePayment?: { amount: number; date: string }
  upgradeDowngrade?: { paymentType: string[]; products: { id: string; description: string }[] }
  boxOffice?: { value?: number; balance?: number }
}

export type DstvPriceReply = { amount: number }

export type DstvResult = Outcome<{
  transactionId: string
  amount: number
  date: string
  requestId: string
  product: string
  flatRate: string
  transactionNumber: string
  transactionStatus: string
  receiptNumber: string
}>

type PrepaidPayment = { accountNumber: string; amount: Numeric; currency: string; phone: string }

export type NetVendInformations = { contractPhoneNumber: string; services: string[] }

export type NetVendDetails = {
  requestId: string
  name: string
  address: string
  lastPurchased: number
  accountNumber: string
  balance: number
  pendingPayments: number
  doAllowed: boolean
  status: ValueOf<typeof NetvendDetailsResponseStatusEnum>
}

export type NetVendPaymentBody = PrepaidPayment & { meterNumber: string; service: string }

/**
 * One purchase may yield several tokens, hence a list where `TopUpResult` has a single `token`.
 * `Outcome` makes `tokens` itself optional, so it can be missing as well as empty.
 */
export type NetVendResult = Outcome<{ transactionId: string; tokens: { token: string }[] }>

export type TopUpProduct = { id: string; description: string; values: { label: string; value: number }[] }

export type TopUpInformations = { contractPhoneNumber: string; products: TopUpProduct[] }

export type TopUpPaymentBody = PrepaidPayment & { productId: string }

export type TopUpResult = Outcome<{ transactionId: string; token: string }>
