import { debugLog } from '@/platform/debugLog'
import type { AppMiddleware } from '@/reducers/hooks'

// A failed request has already been reported as an action. Anything else is a fault of ours or of the phone.
function noteFault(cause: unknown) {
  if (cause instanceof Error) debugLog('An action failed', cause)
}

/** Runs action functions, and catches the failure of every dispatch, so that only a caller who waits has to. */
export const thunkMiddleware: AppMiddleware = store => next => action => {
  const result: unknown = typeof action === 'function' ? action(store.dispatch, store.getState) : next(action)
  if (result instanceof Promise) result.catch(noteFault)
  return result
}
