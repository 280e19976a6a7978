import type { CurrentAccount } from '@/api/records/accounts'
import type { CardType } from '@/api/records/cards'
import type { Schedule } from '@/ui/dates/schedule'
import type { CardAction } from '@/utils/businessConstants'
import type { StoredCard } from './types'

export type DetailsParams = { cardId: string; cardType: CardType; currency?: string }

/** What the first route of every operation gets. */
export type CardOperationParams = {
  card: StoredCard
  operation: CardAction
  currency?: string
  /** The card's recharges may recur. */
  hasScheduleOperation: boolean
}

/** The account that pays. */
export type SourceAccount = Pick<CurrentAccount, 'number' | 'name' | 'currency' | 'balance'>

export type Recharge = { card: StoredCard; account: SourceAccount; amount: number; schedule: Schedule }
