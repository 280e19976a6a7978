/*
 * Gives a thunk that raises a global error with the stored title and the text of the given id.
 */
import { raiseGlobalError } from '@/reducers/errors'
import type { AppThunk } from '@/reducers/hooks'

export const tellNotOpened =
  (id: 'error.document' | 'error.link' | 'error.attachment' | 'error.photo'): AppThunk =>
  (dispatch, getState) => {
    // An id without a message gives an empty text, not undefined.
    const { 'error.title': message, [id]: text = '' } = getState().locales.messages
    dispatch(raiseGlobalError({ message, coreMessages: [text] }))
  }
