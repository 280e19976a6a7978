import type { UnknownAction } from '@reduxjs/toolkit'
import { isRecord } from '@/utils/isRecord'
import { clear } from './clear'
import { isOrderFinished, isOrderMeta, SUBMIT_CONFIRMATION } from './confirmations'

/**
 * Matches the outcome of an order that may have changed something at the bank: it was carried out, is pending, or nobody
 * knows. A refusal, or an order that still waits for its confirmation, has changed nothing.
 */
export function mayHaveChangedBank({ type, payload, meta }: UnknownAction): boolean {
  // The outcome of an answer is reported under the order's own type, too.
  if (type === SUBMIT_CONFIRMATION.FULFILLED || type === SUBMIT_CONFIRMATION.REJECTED) return false
  if (type.endsWith('_FULFILLED')) return isOrderMeta(meta) && isOrderFinished(payload)
  // Only orders are in doubt.
  const error = type.endsWith('_REJECTED') && isRecord(payload) && isRecord(payload.error) ? payload.error : {}
  return Boolean(error.unknownOutcome || error.mayHaveArrived)
}

/** Counts such orders. What was loaded under another count is out of date. */
export function bankChangesReducer(state = 0, action: UnknownAction) {
  if (clear.match(action)) return 0
  return mayHaveChangedBank(action) ? state + 1 : state
}
