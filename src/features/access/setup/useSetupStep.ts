import type { UnknownAction } from '@reduxjs/toolkit'
import { navigate } from '@/navigation/actions'
import { type AppThunk, useAppDispatch, useAppSelector } from '@/reducers/hooks'

const endStep =
  (userId: string, outcome?: UnknownAction): AppThunk =>
  (dispatch, getState) => {
    // A connection that comes back logs out under the alert that ends a step.
    if (getState().session.user !== userId) return
    if (outcome) dispatch(outcome)
    dispatch(navigate('Setup'))
  }

/** No step knows the next one: `goOn` notes how this one ended, and the navigation guard finds what is still open. */
export function useSetupStep() {
  const dispatch = useAppDispatch()
  const userId = useAppSelector(state => state.session.user)
  return { userId, goOn: (outcome?: UnknownAction) => dispatch(endStep(userId, outcome)) }
}
