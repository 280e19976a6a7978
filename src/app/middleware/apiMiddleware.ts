import { type Failure, SESSION_ENDED_CODE } from '@/api/apiError'
import { type Connection, send } from '@/api/httpClient'
import { LOG_REQUEST } from '@/api/logActions'
import type { RequestAction } from '@/api/requestAction'
import type { AppMiddleware } from '@/reducers/hooks'
import type { RootState } from '@/reducers/root'
import { isRecord } from '@/utils/isRecord'

const isRequestAction = (action: unknown): action is RequestAction => isRecord(action) && Boolean(action.request)

export const getConnection = ({ system, session }: RootState): Connection => ({
  ...system.config.api,
  token: session.token,
})

/** Sends a request action's request, and hands the promise stage the pending outcome. */
export const apiMiddleware: AppMiddleware = store => next => action => {
  if (!isRequestAction(action)) return next(action)

  const connection = getConnection(store.getState())
  const payload = send(action, connection).finally(() => {
    // A reply that comes after its customer has logged out must not reach the next one's screens or session.
    const { user, token } = store.getState().session
    const sessionEnded = connection.token && (!user || (token && token !== connection.token))
    if (sessionEnded) throw { error: { code: SESSION_ENDED_CODE } } satisfies Failure
  })
  store.dispatch({ type: LOG_REQUEST.DEFAULT, payload: action })
  return next({ type: action.type, payload, meta: action.meta })
}
