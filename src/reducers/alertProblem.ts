import { raiseGlobalError } from './errors'
import type { AppThunk } from './hooks'

export type Problem = `error.${'document' | 'link' | 'store' | 'attachment' | 'photo' | 'sensor' | 'newFinger'}`

/** Answers a press that failed on the phone itself. For a failed request there is `alertFailure`. */
export const alertProblem =
  (id: Problem): AppThunk =>
  (dispatch, getState) => {
    const { 'error.title': message, [id]: text = '' } = getState().locales.messages
    dispatch(raiseGlobalError({ message, coreMessages: [text] }))
  }
