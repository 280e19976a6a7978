import { useIntl } from 'react-intl'
import Scanner from '@/features/access/fingerprint/Scanner'
import { alertProblem } from '@/reducers/alertProblem'
import { useAppDispatch } from '@/reducers/hooks'
import { setupFingerprint } from '@/reducers/profiles/actions'
import type { Profile } from '@/reducers/profiles/types'
import { authByFingerPrint } from './actions'

/** Asks for the finger once, over a login form that stays usable. */
export function DAuthFingerprint({ profile: { userId, fingerprintLock } }: { profile: Profile }) {
  const intl = useIntl()
  const dispatch = useAppDispatch()

  function logIn(lock: string) {
    if (lock !== fingerprintLock) dispatch(setupFingerprint(userId, true, lock))
    dispatch(authByFingerPrint(userId))
  }

  /** Whoever found out the phone's code may have added the new finger. Only another login tells the customer apart. */
  function switchOff() {
    dispatch(setupFingerprint(userId, false))
    dispatch(alertProblem('error.newFinger'))
  }

  return (
    <Scanner
      description={intl.formatMessage({ id: 'auth.fingerprint' })}
      lock={fingerprintLock}
      onSuccess={logIn}
      onOutdated={switchOff}
    />
  )
}
