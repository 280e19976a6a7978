/*
 * Covers the request for a new card, from the catalogue on offer to the result. A catalogue's
 * products hold components, and a request names one product and one component next to the account,
 * the branch and the holder's name. Pictures come in a list of their own, and a component points
 * to its picture by `imageId`.
 */
import type { DeliveryBranch } from './branches'
import type { CardType, TextColor } from './cards'
import type { Outcome } from './outcome'

export type CardProductComponent = {
  id: string
  description: string
  currency: string
  imageId: string
  firstAnnuityFree?: boolean
  nextAnnuitiesFree?: boolean
  contactlessEmission?: boolean
  monthlyAccountLimit?: number
  minLimit?: number
  maxLimit?: number
  /** Percentages. */
  paymentOptions?: number[]
  /** The longest holder's name that fits on the card. */
  cardNameCharacterLimit?: number
  allowsScheduling?: boolean
  reChargeable?: boolean
  allowsBalanceRecovery?: boolean
  allowsCardTransfer?: boolean
}

export type CardProduct = { id: string; components: CardProductComponent[] }

export type CardCatalogue = { title: string; description: string; infoUrl?: string; products: CardProduct[] }

export type ProductImage = { imageId: string; image: string; textColor: TextColor }

export type CardRequestEntity = { number: string; name: string }

/**
 * A card type that has no catalogue is simply absent, and so may the lists be.
 */
export type CardProductsReply = Partial<Record<CardType, CardCatalogue>> & {
  branches?: DeliveryBranch[]
  entities?: CardRequestEntity[]
  images?: ProductImage[]
  paymentOptions?: number[]
}

/** `branch` is a branch's `code`. */
export type DebitCardRequestBody = {
  account: string
  branch: string
  holderName: string
  component: string
  product: string
}

/** `entity` is an entity's `number`. */
export type CreditCardRequestBody = DebitCardRequestBody & { limit: number; paymentOption: number; entity: string }

/**
 * Both fields are optional through `Outcome`: a reply that asks for confirmation may come without
 * them.
 */
export type CardRequestResult = Outcome<{ cardAccount: string; temporaryCardNumber: string }>
