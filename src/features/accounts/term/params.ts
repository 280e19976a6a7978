import type { Account, DebitAccount } from '../types'

export type TermOperationType = 'reinforce' | 'mobilize'

export type OperationParams = {
  operationType: TermOperationType
  termAccount: Account<'term'>
  accountType: 'term'
}

/** What the form sent, for the summary and the status. */
export type TermOrder = OperationParams & {
  /** Where the money comes from. */
  account: DebitAccount
  destinationAccount: string
  amount: number
  date: string
}
