import { type Configuration, createConfiguration } from './configuration.ts'
import { type Customer, createCustomers, type Username } from './customers.ts'
import type { Session } from './sessions.ts'
import type { Transaction } from './subjects/confirmation.ts'
import { createOpenings, type Openings } from './subjects/openAccount.ts'
import type { Receipt } from './subjects/receipts.ts'

export type State = {
  configuration: Configuration
  customers: Record<Username, Customer>
  /** By token. */
  sessions: Map<string, Session>
  /** Those that wait for their confirmation, by id. */
  transactions: Map<string, Transaction>
  receipts: Map<string, Receipt>
  openings: Openings
  /** Milliseconds by which a test has moved the bank's clock on. */
  clockAhead: number
}

export const createState = (): State => ({
  configuration: createConfiguration(),
  customers: createCustomers(),
  sessions: new Map(),
  transactions: new Map(),
  receipts: new Map(),
  openings: createOpenings(),
  clockAhead: 0,
})
