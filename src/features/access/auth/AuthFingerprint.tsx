import { useIntl } from 'react-intl'
import Scanner from '@/features/access/fingerprint/Scanner'
import { useAppDispatch } from '@/reducers/hooks'
import { authByFingerPrint } from './actions'

/** Asks for the finger once, over a login form that stays usable. */
export function DAuthFingerprint({ userId }: { userId: string }) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  return (
    <Scanner
      description={intl.formatMessage({ id: 'auth.fingerprint' })}
      onSuccess={() => dispatch(authByFingerPrint(userId))}
    />
  )
}
