import type { UnknownAction } from '@reduxjs/toolkit'
import { navigate } from '@/navigation/actions'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'

/** No step knows the next one: `goOn` notes how this one ended, and the navigation guard finds what is still open. */
export function useSetupStep() {
  const dispatch = useAppDispatch()
  const userId = useAppSelector(state => state.session.user)

  function goOn(outcome?: UnknownAction) {
    if (outcome) dispatch(outcome)
    dispatch(navigate('Setup'))
  }

  return { userId, goOn }
}
