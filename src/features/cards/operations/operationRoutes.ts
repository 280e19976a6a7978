import type { TransactionRoutes } from '@/reducers/confirmations'
import type { CardAction } from '@/utils/businessConstants'
import type { StoredCard } from '../types'

/** The first route of each operation of the menu. It gets `CardOperationParams`. */
export const operationRoutes = {
  block: 'CardsBlock',
  unblock: 'CardsBlock',
  'change-daily-limit': 'CardsChangeDailyLimitStepOne',
  'payment-option': 'CardsPaymentOptionStepOne',
  limit: 'CardsLimitStepOne',
  'cash-advance': 'CardsCashAdvanceStepOne',
  payment: 'CardsPaymentStepOne',
  recharge: 'CardsRechargeStepOne',
  'previous-recharges': 'CardsRechargesPrevious',
  'scheduled-recharges': 'CardsRechargesSchedule',
} as const satisfies Partial<Record<CardAction, keyof Routes>>

export const hasFirstRoute = (operation: CardAction): operation is keyof typeof operationRoutes =>
  operation in operationRoutes

/** The meta of an operation's request. Without a summary, a confirmation opens over the screen that sent it. */
export const orderRoutes = (
  card: StoredCard,
  operation: CardAction,
  summary?: TransactionRoutes['summary'],
): TransactionRoutes => ({ summary, status: { routeName: 'CardsStatus', params: { card, operation } } })
