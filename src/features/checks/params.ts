import type { ChecksPricing } from '@/api/records/checks'
import type { SummaryParams } from '@/reducers/confirmations'

export type CheckAccount = { number: string; name?: string; currency: string }

/** The bank names the price before it asks to confirm. */
export type Priced = { account: CheckAccount; checkType: string } & SummaryParams<{ expenses?: ChecksPricing | null }>
