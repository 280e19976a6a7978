import { isAction } from '@reduxjs/toolkit'
import { sendLogError } from '@/api/logActions'
import { SEND_LOG } from '@/api/logTypes'
import { debugLog } from '@/platform/debugLog'
import { isOrderMeta } from '@/reducers/confirmations'
import type { AppMiddleware, AppThunk } from '@/reducers/hooks'
import { abandonRequest } from '@/reducers/requests'

export const logFault =
  (fault: unknown): AppThunk =>
  dispatch => {
    debugLog('A reply could not be handled', fault)
    dispatch(sendLogError((fault instanceof Error && fault.stack) || String(fault)))
  }

/** Ends a request whose report makes a reducer or a later stage throw: its loader would else stay for ever. */
export const faultMiddleware: AppMiddleware = store => next => action => {
  const [, base, stage] = (isAction(action) && /^(.*)_(PENDING|FULFILLED|REJECTED)$/.exec(action.type)) || []
  if (!isAction(action) || !base || base === SEND_LOG.DEFAULT) return next(action)

  const waiting = () => store.getState().requests.filter(type => type === base).length
  const before = waiting()
  try {
    return next(action)
  } catch (fault) {
    store.dispatch(logFault(fault))
    if (stage === 'PENDING' || waiting() < before) return
    const meta = 'meta' in action ? action.meta : undefined
    // What the bank said of an order holds, and its status shows it. Any other request has failed, for its caller too.
    if (stage === 'REJECTED' || isOrderMeta(meta)) return store.dispatch(abandonRequest(base))
    store.dispatch({ type: `${base}_REJECTED`, payload: { error: {} }, meta, error: true })
    throw fault
  }
}
