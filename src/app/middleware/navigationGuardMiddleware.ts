import { isAction } from '@reduxjs/toolkit'
import { logout } from '@/features/access/auth/logout'
import { BACK, isNavigateAction, type NavigateAction, navigate } from '@/navigation/actions'
import { getActiveRoutes } from '@/navigation/getCurrentRoute'
import type { AppMiddleware } from '@/reducers/hooks'
import { getSessionProfile } from '@/reducers/profiles/selectors'
import type { Profile } from '@/reducers/profiles/types'
import type { RootState } from '@/reducers/root'
import { isRecord } from '@/utils/isRecord'
import { openSetupSteps } from './openSetupSteps'

const setupRoutes = { balance: 'QuickBalanceSetup', pin: 'SetupPin', fingerprint: 'SetupFingerprint' } as const

const isProfile = (value: unknown): value is Profile => isRecord(value) && isRecord(value.settings)

function nextSetupRoute({ settings: { auth } }: Profile, state: RootState) {
  if (!auth.setup.image) return 'ProfileSetup'
  const [step] = openSetupSteps(state, step => auth.setup[step] || auth.skip[step])
  return step ? setupRoutes[step] : 'Private'
}

function resolve(action: NavigateAction, state: RootState): NavigateAction {
  const { routeName, params } = action
  switch (routeName) {
    case 'Public':
    case 'Private':
      return navigate(routeName)
    case 'Auth': {
      if (!isProfile(params?.profile)) return action
      const { setup, disabled } = params.profile.settings.auth
      return navigate(setup.pin && !disabled.pin ? 'AuthPin' : 'AuthUserPwd', {
        ...params,
        fingerprint: setup.fingerprint,
      })
    }
    case 'Setup': {
      const profile = getSessionProfile(state)
      return isProfile(profile) ? navigate(nextSetupRoute(profile, state)) : action
    }
    case 'Expire':
      if (params?.passwordExpired) return navigate('ExpirePassword', params)
      return params?.confirmationKeyExpired ? navigate('ExpireConfirmationKey', params) : action
    default:
      return action
  }
}

/** Somebody has logged in and is not in the private area yet: the setup or an expired credential comes first. */
const isOnTheWayIn = ({ session, nav }: RootState) =>
  Boolean(session.user) && getActiveRoutes(nav).some(({ routeName }) => routeName === 'Public')

/** Turns the abstract routes `Auth`, `Setup` and `Expire` into the screen that is due. */
export const navigationGuardMiddleware: AppMiddleware = store => next => action => {
  if (!isAction(action)) return next(action)
  // On the way in, a step back gives the login up. Its session must not wait behind while another user is chosen.
  if (action.type === BACK && isOnTheWayIn(store.getState())) return store.dispatch(logout())
  return next(isNavigateAction(action) ? resolve(action, store.getState()) : action)
}
