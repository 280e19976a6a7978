import type { ReactNode } from 'react'
import type { SavedKind } from './actions'

/** A saved transfer or payment, as its row and its panel show it. */
export type SavedEntry = {
  id: string
  kind: SavedKind
  description: string
  creationDate: string
  amount?: number | string
  currency?: string
  payee: ReactNode
  /** Those without a value are left out. */
  details: { label: string; value?: string }[]
  onReuse: () => void
}
