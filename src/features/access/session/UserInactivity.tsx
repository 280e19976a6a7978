import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet } from 'react-native'
import { logout } from '@/features/access/auth/logout'
import HexagonPattern from '@/icons/HexagonPattern'
import { alerts } from '@/platform/alerts'
import { connectivity } from '@/platform/connectivity'
import { resetConfirmations } from '@/reducers/confirmations'
import { setOutcomeUnseen } from '@/reducers/errors'
import { type AppThunk, useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getSessionProfile } from '@/reducers/profiles/selectors'
import { expireSession, isSessionAlive } from '@/reducers/session'
import LinearGradient from '@/ui/base/LinearGradient'
import { endUnasked } from './endUnasked'
import { keepAlive } from './keepAlive'
import { watchActivity } from './watchActivity'

/** Until an expired credential is renewed, the bank may refuse all else, and a refused heartbeat ends the session. */
const beat: AppThunk<Promise<unknown>> = async (dispatch, getState) => {
  const { passwordExpired, confirmationKeyExpired } = getSessionProfile(getState()) ?? {}
  if (!passwordExpired && !confirmationKeyExpired) await dispatch(keepAlive())
}

/**
 * From the login on, keeps the session alive while the customer is there, and takes the screens away once it has ended:
 * also those of the setup, whose last step would lead a stranger to the dashboard.
 */
export function UserInactivity({ children }: { children: ReactNode }) {
  const isLoggedIn = useAppSelector(state => Boolean(state.session.user))
  const isAlive = useAppSelector(isSessionAlive)
  const sessionTimeout = useAppSelector(state => state.session.timeout)
  const dispatch = useAppDispatch()

  useEffect(() => {
    if (!isAlive) return
    return watchActivity({
      sessionTimeout,
      onActivity: () => dispatch(beat),
      // Without a connection they see only the dialog that says so, and the session ends with it.
      onReturn: () => connectivity.isConnected() && dispatch(setOutcomeUnseen(false)),
      onInactivity: () => dispatch(expireSession()),
    })
  }, [dispatch, isAlive, sessionTimeout])

  if (isLoggedIn && !isAlive) return <SessionExpired />
  return children
}

/** The selector stands beside the screens, and would still send a code that arrives by SMS. */
const closeSelector: AppThunk = dispatch => void dispatch(resetConfirmations())

/** Takes the place of the screens: an unattended phone must not show them behind the alert. */
function SessionExpired() {
  const intl = useIntl()
  const dispatch = useAppDispatch()

  const showAlert = useEffectEvent((onPress: () => void) =>
    alerts.show({
      title: intl.formatMessage({ id: 'app.session.alert.looseSessionTitle' }),
      message: intl.formatMessage({ id: 'app.session.alert.looseSession' }),
      buttons: [{ text: intl.formatMessage({ id: 'app.alert.ok' }), onPress }],
    }),
  )

  useEffect(() => {
    dispatch(endUnasked(closeSelector))
    // A connection that comes back logs out under the open alert.
    let hasLeft = false
    showAlert(() => hasLeft || dispatch(logout()))
    return () => {
      hasLeft = true
    }
  }, [dispatch])

  return <LinearGradient backgroundComponent={<HexagonPattern />} style={styles.fill} />
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
