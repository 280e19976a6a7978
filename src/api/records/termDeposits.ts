import type { Numeric } from './money'
import type { Outcome } from './outcome'

/** Inclusive. Equal `minDays` and `maxDays` mean a fixed term. */
type Bounds = { minDays?: number; maxDays?: number; minAmount?: number; maxAmount?: number }

/** The back-end spells it both ways. */
type Pictured = { imageID?: string; imageId?: string }

type RateBand = Bounds & { ratePercentage: number }

export type TermDepositComponent = Bounds &
  Pictured & {
    id: string
    name: string
    description?: string
    minRatePercentage?: number
    maxRatePercentage?: number
    details?: RateBand[]
  }

export type TermDepositProduct = Pictured & {
  id: string
  name: string
  description: string
  infoUrl?: string
  components?: TermDepositComponent[]
}

export type TermDepositProductsReply = { products?: TermDepositProduct[] }

export type CreateTermAccountBody = {
  currentAccount: string
  currency: string
  product: string
  component: string
  interestCurrentAccount: string
  amount: Numeric
  days: Numeric
  initialDate: string
}

export type TermDepositResult = Outcome<{
  newTermAccount: string
  initialDate: string
  /** The day of maturity. */
  transferDate: string
  /** Percent. */
  interestRate: number
  product: string
  component: string
}>

type TermOperation = { currency: string; date: string; amount: Numeric }

export type ReinforceTermAccountBody = TermOperation & { accountToDebit: string }

export type MobilizeTermAccountBody = TermOperation & { accountToCredit: string }
