import type { ValueOf } from '@/utils/valueOf'
import type { CreateSavingRequestTransferFrequencyEnum } from '../enumerations'
import type { Money } from './money'
import type { Page } from './paging'

export type SavingFrequency = ValueOf<typeof CreateSavingRequestTransferFrequencyEnum>

export type GoalSaving = {
  id: number
  name: string
  currentAmount: number
  /** The goal. */
  total: number
  state: string
  /** "none" marks a goal without automatic transfers. */
  transferState: 'none' | 'scheduled' | 'suspended' | 'finished'
  recurringFrequency?: SavingFrequency
  recurringValue?: number
  objectiveDate?: string
  endDate?: string
  currency?: string
}

export type GoalSavingDetails = GoalSaving & {
  nextTransferDate?: string
  nextScheduledDate?: string
  nextRecurringValue?: number
}

export type SavingsPage = Page & { savings: GoalSaving[] }

/** `minAmount` is the least that the first goal starts with. */
export type SavingsInformation = { setupCompleted: boolean; minAmount: number; account?: string }

export type SavingsTotal = Money

type Plan = { numberOfTransfers?: number; objectiveDate?: string; transferDay?: number; transferMonth?: number }

/** A goal without automatic transfers has no plan, and null for both amounts of it. */
export type CreateSavingBody = Plan & {
  account?: string
  name: string
  /** The goal. */
  amount: number
  transferFrequency?: SavingFrequency
  transferAmount: number | null
  lastTransferAmount: number | null
  initialAmount?: number
}

export type UpdateSavingBody = Plan & {
  id: number
  name: string
  total: number
  discardTransfers: boolean
  recurringFrequency?: SavingFrequency
  firstTransferDate?: string
  transferAmount?: number
  lastTransferAmount?: number
}

export type ReinforceSavingBody = { id: number; value: number; originAccount: string }

export type MobilizeSavingBody = { id: number; value: number; destinationAccount: string }

export type SavingTransferBody = { originId: number; destinationId: number; value: number }

export type SavingStatusBody = { id: number; status: 'suspended' | 'active' }

export type TerminateToSavingBody = { originId: number; destinationId: number }

/** An empty goal is finished without an account. */
export type TerminateToAccountBody = { originId: number; destinationAccount?: string }
