import { raiseGlobalError } from './errors'
import type { AppThunk } from './hooks'

/** Answers a press that failed on the phone itself. For a failed request there is `alertFailure`. */
export const alertProblem =
  (id: 'error.document' | 'error.link' | 'error.attachment' | 'error.photo' | 'error.sensor'): AppThunk =>
  (dispatch, getState) => {
    const { 'error.title': message, [id]: text = '' } = getState().locales.messages
    dispatch(raiseGlobalError({ message, coreMessages: [text] }))
  }
