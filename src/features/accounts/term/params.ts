import type { TermAccount } from '@/api/records/accounts'
import type { DebitAccount } from '../types'

export type TermOperationType = 'reinforce' | 'mobilize'

export type OperationParams = {
  operationType: TermOperationType
  termAccount: TermAccount
  accountType: 'term'
  /** An operation has run since the deposit was listed, so its balance must be asked for again. */
  isOutOfDate?: boolean
}

/** What the form sent, for the summary and the status. */
export type TermOrder = Omit<OperationParams, 'isOutOfDate'> & {
  /** Where the money comes from. */
  account: DebitAccount
  destinationAccount: string
  amount: number
  date: string
}
