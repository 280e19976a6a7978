import { CardlessApiFp } from '@/api/groups/cardless'
import type { RecoverWithdrawalBody, WithdrawalBody } from '@/api/records/cardless'
import type { RequestAction } from '@/api/requestAction'
import { type TransactionRoutes, transactional } from '@/reducers/confirmations'
import { normalizer } from './normalizer'
import {
  CANCEL_WITHDRAWAL,
  GET_INFORMATIONS,
  GET_WITHDRAWAL_CARDS,
  GET_WITHDRAWALS,
  type OrdersQuery,
  RECOVER_CODE,
  SUBMIT_WITHDRAWAL,
} from './types'

const api = CardlessApiFp()

export const getCards = (): RequestAction => ({
  type: GET_WITHDRAWAL_CARDS.DEFAULT,
  request: api.getCardlessWithdrawalCards(),
  onSuccess: normalizer.cardlessWithdrawal,
})

export const getAmounts = (): RequestAction => ({
  type: GET_INFORMATIONS.DEFAULT,
  request: api.getCardlessWithdrawalAmounts(),
  onSuccess: normalizer.getAmounts,
})

let loads = 0

export const getWithdrawals = (cardNumber: string): RequestAction => ({
  type: GET_WITHDRAWALS.DEFAULT,
  request: api.getCardlessWithdrawal(cardNumber),
  onSuccess: normalizer.withdrawals,
  meta: { cardNumber, load: ++loads } satisfies OrdersQuery,
})

export const submitWithdrawal = (order: WithdrawalBody, meta?: TransactionRoutes) =>
  transactional({ type: SUBMIT_WITHDRAWAL.DEFAULT, request: api.requestCardlessWithdrawal(order), meta })

export const recoverCode = (cardNumber: string, requestId: string, meta?: TransactionRoutes) =>
  transactional({
    type: RECOVER_CODE.DEFAULT,
    request: api.recoverCardlessWithdrawal({ cardNumber, requestId }),
    meta: { ...meta, requestId },
  })

export const cancelWithdrawal = ({ cardNumber, requestId }: RecoverWithdrawalBody, meta?: TransactionRoutes) =>
  transactional({
    type: CANCEL_WITHDRAWAL.DEFAULT,
    request: api.cancelCardlessWithdrawalRequest(cardNumber, requestId),
    meta,
  })
