import type { ProductImage } from './cardRequests'
import type { Money, Numeric } from './money'
import type { Outcome } from './outcome'

export type CardlessCard = {
  number: string
  /** The masked number that is printed on the card. */
  permanentAccountNumber: string
  clientName: string
  product: string
  component: string
  componentDescription: string
  expirationDate: string
  balance: number
  currency: string
  imageId: string
}

/** The one whose `imageId` is "default" stands for every card without a picture. */
export type CardlessCardImage = ProductImage

export type CardlessCardsReply = { cards: CardlessCard[]; images: CardlessCardImage[] }

export type WithdrawalAmount = { id: number; amount: Numeric; isDefault: boolean }

export type WithdrawalAmountsReply = { amounts: WithdrawalAmount[] }

export type WithdrawalOrder = Money & {
  requestId: string
  requestDate: string
  expirationDate: string
  status: 'active' | 'pending' | 'used' | 'refused' | 'cancelled' | 'expired'
  statusDescription: string
}

/** `systemDate` is the back-end's clock, by which orders expire. */
export type WithdrawalsReply = { systemDate: string; withdrawals: WithdrawalOrder[] }

export type WithdrawalBody = {
  phoneToNotify: string
  amountId: number
  amount: Numeric
  cardNumber: string
  balance: number
  currency: string
  /** Three digits that the customer chooses. */
  secretCode: string
}

export type WithdrawalResult = Outcome<{ requestId: string; oneTimeCode: string; expirationDate: string }>

export type RecoverWithdrawalBody = { cardNumber: string; requestId: string }

export type RecoveredWithdrawal = Outcome<
  Omit<WithdrawalOrder, 'requestId'> & { oneTimeCode: string; phoneToNotify: string }
>
