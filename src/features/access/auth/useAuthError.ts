import { useEffect } from 'react'
import { reasonsOf } from '@/i18n/errorMessages'
import { useNavigation } from '@/navigation/hooks'
import { resetAuthError } from '@/reducers/errors'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'

export type AuthError = {
  message: string | undefined
  /** The bank said more than `message`. */
  hasDetails: boolean
  showDetails: () => void
  reset: () => void
}

/** Why the last login failed. However the screen is left, its error doesn't greet the next customer. */
export function useAuthError(): AuthError {
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const errors = reasonsOf(useAppSelector(state => state.errors.authentication))

  useEffect(() => () => void dispatch(resetAuthError()), [dispatch])

  return {
    message: errors[0],
    hasDetails: errors.length > 1,
    showDetails: () => navigate('AuthErrorStatus', { errors }),
    reset() {
      if (errors.length > 0) dispatch(resetAuthError())
    },
  }
}
