import type { PaymentOptionBody } from '@/api/records/cards'
import { updateCardPaymentOption } from '../actions'
import { orderRoutes } from '../operations/operationRoutes'
import type { StoredCard } from '../types'

/** The first step sends a permanent option, the second one that for the current month. */
export function orderPaymentOption(card: StoredCard, option: PaymentOptionBody) {
  const summary = { routeName: 'CardsPaymentOptionsSummary', params: { card, option } } as const
  return updateCardPaymentOption(card.number, option, orderRoutes(card, 'payment-option', summary))
}
