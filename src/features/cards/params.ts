import type { CardType } from '@/api/records/cards'
import type { DebitAccount } from '@/features/accounts/types'
import type { Schedule } from '@/ui/dates/schedule'
import type { CardAction } from '@/utils/businessConstants'
import type { StoredCard } from './types'

export type DetailsParams = { cardId: string; cardType: CardType; currency?: string }

/** What the first route of every operation gets. */
export type CardOperationParams = {
  card: StoredCard
  /** Under which the card was opened: it may stand in the lists of two. */
  cardType: CardType
  operation: CardAction
  currency?: string
  /** The card's recharges may recur. */
  hasScheduleOperation: boolean
}

export type Recharge = { card: StoredCard; account: DebitAccount; amount: number; schedule: Schedule }
