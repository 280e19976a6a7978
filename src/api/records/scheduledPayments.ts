import type { Numeric } from './money'
import type { Page } from './paging'

export type PaymentMaturity = {
  id: string
  accountOrBillingNumber: string
  description: string
  referenceItem: string
  date: string
  expirationDate?: string
  amount: Numeric
  collection?: number
  currency: string
}

export type MaturityPage = Page & { scheduledPayments: PaymentMaturity[] }

export type MaturityFilters = {
  clients: { id: string; name: string }[]
  groups: string[]
  defaultClient: string
  /** Need not be one of `groups`. */
  defaultGroup: string
}
