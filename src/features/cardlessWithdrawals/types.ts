import { createAction } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type {
  CardlessCard,
  CardlessCardImage,
  RecoveredWithdrawal,
  WithdrawalAmount,
  WithdrawalOrder,
  WithdrawalResult,
} from '@/api/records/cardless'

export const GET_WITHDRAWAL_CARDS = asyncActionType('GET_WITHDRAWAL_CARDS')
export const GET_INFORMATIONS = asyncActionType('GET_INFORMATIONS')
export const GET_WITHDRAWALS = asyncActionType('GET_WITHDRAWALS')
export const SUBMIT_WITHDRAWAL = asyncActionType('SUBMIT_WITHDRAWAL')
export const RECOVER_CODE = asyncActionType('RECOVER_CODE')
export const CANCEL_WITHDRAWAL = asyncActionType('CANCEL_WITHDRAWAL')

export const clearRecovery = createAction('CLEAR_RECOVERY')

/** `load` numbers the requests for orders, so that a late reply can be told from the latest. */
export type OrdersQuery = { cardNumber: string; load: number }

export type CardlessWithdrawals = {
  entities: {
    cards: Record<string, CardlessCard>
    images: Record<string, CardlessCardImage>
    withdrawals: Record<string, WithdrawalOrder>
    amounts: Record<string, WithdrawalAmount>
  }
  result: Record<'cards' | 'images' | 'withdrawals' | 'amounts', string[]>
  /** What the orders that are held were asked for. */
  withdrawalsOf?: OrdersQuery
  /** By how many milliseconds the bank's clock was ahead of the steady one at the last reply with orders. */
  clockOffset: number
  /** The order whose code was asked for: the reply doesn't name it. */
  recoveryOf?: string
  recovery?: RecoveredWithdrawal
  /** Of the last request or cancellation. */
  status: WithdrawalResult
}
