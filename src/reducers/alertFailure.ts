import { type Failure, GENERIC_ERROR } from '@/api/apiError'
import { isRecord } from '@/utils/isRecord'
import { raiseGlobalError } from './errors'
import type { AppThunk } from './hooks'

// By the very value with which the request's dispatch rejects.
const untold = new WeakMap<object, string[]>()

/** For the chain: nobody has told the customer of this failure, and these texts would. */
export const noteUntold = (failure: Partial<Failure>, texts: string[]) => void untold.set(failure, texts)

/** Answers a press whose request failed with an alert, unless the chain or an earlier call has told the customer. */
export const alertFailure =
  (failure: unknown): AppThunk =>
  (dispatch, getState) => {
    const { 'error.title': message, [GENERIC_ERROR]: generic = '' } = getState().locales.messages
    const isRequestFailure = isRecord(failure) && 'error' in failure
    const coreMessages = isRequestFailure ? untold.get(failure) : [generic]
    if (isRequestFailure) untold.delete(failure)
    if (coreMessages) dispatch(raiseGlobalError({ message, coreMessages }))
  }
