import type { Money, Numeric } from './money'

export type PatrimonyType = 'assets' | 'liabilities' | 'other'

export type PatrimonyItem = {
  name: string
  /** In the bank's official currency. */
  total?: number
  accounts: { name?: string; amount: Numeric; currency: string }[]
}

/** Liabilities come negative. `official` is the total converted into the bank's official currency. */
export type PatrimonyReport = {
  type?: PatrimonyType
  total: { items: Money[]; official?: Money }
  items: PatrimonyItem[]
}

export type IntegratedPositionReply = Record<PatrimonyType, PatrimonyReport>
