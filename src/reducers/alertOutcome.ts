import { raiseGlobalError } from './errors'
import type { AppThunk } from './hooks'

type Outcome = 'error.unknownOutcome' | 'error.mayHaveArrived' | 'offline.message'

/** Says what became of an order where no screen does. It must be read: who isn't told may send the order again. */
export const alertOutcome =
  (id: Outcome): AppThunk =>
  (dispatch, getState) => {
    const { 'error.title': message, [id]: text = '' } = getState().locales.messages
    dispatch(raiseGlobalError({ message, coreMessages: [text], mustBeRead: true }))
  }
