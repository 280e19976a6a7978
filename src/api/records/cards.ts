/*
 * Types a customer's cards, their details and movements, and the bodies of the requests that act
 * on them. The list reply groups cards by type and brings the pictures apart, while the details
 * reply has one member for each type; both build on the same base record. Where an operation
 * returns fields of its own, they are wrapped in `Outcome` and may be missing until it is
 * confirmed.
 */
import type { ValueOf } from '@/utils/valueOf'
import type { CardsProductsImagesTextColorEnum, UpdatePaymentOptionTypeEnum } from '../enumerations'
import type { OperationLink } from '../requestAction'
import type { Money } from './money'
import type { Outcome } from './outcome'
import type { Page } from './paging'

/**
 * These values are also the keys of `CardsReply` and `CardDetailsReply`, so the capital in
 * `prePaid` matters.
 */
export type CardType = 'debit' | 'credit' | 'prePaid'

/** Of the texts printed over a card's picture. */
export type TextColor = ValueOf<typeof CardsProductsImagesTextColorEnum>

type Card = {
  /** The card's key in every request; what is printed on it is `primaryAccountNumber`. */
  number: string
  name: string
  holderName: string
  expiryDate?: string
  /** The bank's own wording, shown as it comes. */
  situation: string
}

export type BankCard = Card & {
  /** Masked; may be empty. */
  primaryAccountNumber: string
  /** Picks the card's picture. */
  component: string
  creditAccountCardNumber?: string
}

/**
 * Matched to a card by an equal `component`, so cards of the same component share one picture. A
 * card without a match leaves only `defaultImage`, which may be absent too.
 */
export type CardImage = { component: string; image: string; textColor?: TextColor }

export type CardsReply = Partial<Record<CardType, BankCard[]>> & {
  cardImages?: CardImage[]
  defaultImage?: string
  defaultImageTextColor?: TextColor
}

type CardDetails = Card & {
  accountNumber: string
  currency: string
  availableOperations: string[]
  hasMonthlyClosing?: boolean
  monthlyReport?: OperationLink
}

/** `currentLimit` is the daily limit. */
export type DebitCardDetails = CardDetails & { currentLimit: number }

/** The rate and the payment options are percentages. */
export type CreditCardDetails = CardDetails & {
  limit: number
  minimumLimit: number
  maximumLimit: number
  usedBalance: number
  available: number
  interestRate: number
  paymentOption: number
  paymentOptions?: number[]
}

export type PrepaidCardDetails = CardDetails & { balance: number; lastChargeAmount: number; lastChargeDate: string }

/** Holds the member of the card's type. */
export type CardDetailsReply = { debit?: DebitCardDetails; credit?: CreditCardDetails; prePaid?: PrepaidCardDetails }

/**
 * Of the three descriptive texts only `transactionDescriptive` is sure to be there; the other two
 * need a fallback.
 */
export type CardMovement = Money & {
  id: string
  date: string
  location: string
  transactionDescriptive: string
  transactionDescription?: string
  description?: string
}

export type CardMovementsPage = Page & { movements: CardMovement[] }

export type ActivateCardBody = { is3DSecure?: boolean; countryCode?: string; phoneNumber?: string }

export type CancelCardBody = { actionCode?: string; reason?: string }

export type DailyLimitBody = { newLimit: number }

/**
 * `creditAccountCardNumber` is required here but optional in `BankCard`, so check that the card
 * has one before building this body.
 */
export type CreditLimitBody = { creditAccountCardNumber: string; newLimit: number }

/**
 * `type` decides the other member: `Recurring` goes with `newPaymentOption`, a percentage, and
 * `Eventual` with `amount`, a sum of money.
 */
export type PaymentOptionBody = { creditAccountCardNumber: string } & (
  | { type: typeof UpdatePaymentOptionTypeEnum.Recurring; newPaymentOption: number }
  | { type: typeof UpdatePaymentOptionTypeEnum.Eventual; amount: number }
)

export type CardAccountPaymentBody = { creditAccountCardNumber: string; amount: number; accountNumber: string }

export type CashAdvanceBody = { amount: number; accountDescription: string; cardDescription: string }

export type CashAdvanceResult = Outcome<{ operationNumber: string; expenseAmount: number; currency: string }>

/**
 * The field is `expensesAmount` here but `expenseAmount` in `CashAdvanceResult`, so code that
 * reads one reply can't read the other unchanged.
 */
export type CardBlockResult = Outcome<{ expensesAmount: number; expensesCurrency: string }>
