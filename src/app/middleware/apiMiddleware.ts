import { type Failure, isOffline, SESSION_ENDED_CODE, UNDER_WAY_CODE } from '@/api/apiError'
import { type Connection, send } from '@/api/httpClient'
import { LOG_REQUEST } from '@/api/logTypes'
import type { RequestAction } from '@/api/requestAction'
import { connectivity } from '@/platform/connectivity'
import {
  asksForConfirmation,
  getParkedConfirmation,
  isOrderMeta,
  mayAnswerAgain,
  type OrderMeta,
  SUBMIT_CONFIRMATION,
} from '@/reducers/confirmations'
import type { AppMiddleware } from '@/reducers/hooks'
import type { RootState } from '@/reducers/root'
import { isSessionAlive } from '@/reducers/session'
import { isRecord } from '@/utils/isRecord'
import { logFault } from './faultMiddleware'

const isRequestAction = (action: unknown): action is RequestAction => isRecord(action) && Boolean(action.request)

export const getConnection = ({ system, session }: RootState): Connection => ({
  ...system.config.api,
  token: session.token,
})

/** An order that waits for its confirmation is not under way; once the answer has left, it is again. */
const isUnderWay = (type: string, state: RootState) =>
  state.requests.includes(type) ||
  (state.requests.includes(SUBMIT_CONFIRMATION.DEFAULT) &&
    getParkedConfirmation(state)?.confirm.pendingAction.type === type)

/** Marks the failures of an order that don't mean "not carried out", beyond those that the reply itself shows. */
function withDoubts(sendOrder: () => Promise<unknown>, { mayHaveArrived: wasAnswered, plainOrder }: OrderMeta) {
  const leftOnline = connectivity.isConnected()
  // A plain order has no form to stay on: its status says what a dropped connection means.
  const dropped = plainOrder ? { unknownOutcome: true } : { mayHaveArrived: true }
  return sendOrder().catch((failure: Failure) => {
    const { error } = failure
    if (leftOnline && isOffline(error)) throw { ...failure, error: { ...error, ...dropped } }
    // The bank may refuse this answer just because it has carried out the order on the earlier one.
    const isFinal = !mayAnswerAgain(error) && !asksForConfirmation(failure)
    throw wasAnswered && isFinal ? { ...failure, error: { ...error, unknownOutcome: true } } : failure
  })
}

/** Sends a request action's request, and hands the promise stage the pending outcome. */
export const apiMiddleware: AppMiddleware = store => next => action => {
  if (!isRequestAction(action)) return next(action)

  const order = isOrderMeta(action.meta) ? action.meta : undefined
  if (order && isUnderWay(action.type, store.getState())) {
    return Promise.reject({ error: { code: UNDER_WAY_CODE } } satisfies Failure)
  }

  const before = store.getState()
  const connection = getConnection(before)
  const onFault = (fault: unknown) => store.dispatch(logFault(fault))
  const start = () => send(action, connection, { isOrder: Boolean(order), onFault })
  function hasEnded() {
    const now = store.getState()
    // One that has run out keeps its token until the logout.
    return connection.token !== now.session.token || (isSessionAlive(before) && !isSessionAlive(now))
  }
  const ended: Failure = { error: { code: SESSION_ENDED_CODE } }
  const payload = (order ? withDoubts(start, order) : start()).then(
    reply => {
      // One that outlives its session must not reach the next customer's, nor a screen that nobody can see any more.
      if (connection.token && hasEnded()) throw ended
      return reply
    },
    failure => {
      // Nor does what was refused to somebody who had yet to log in end the session that has begun since.
      throw hasEnded() ? ended : failure
    },
  )
  store.dispatch({ type: LOG_REQUEST.DEFAULT, payload: action })
  return next({ type: action.type, payload, meta: action.meta })
}
