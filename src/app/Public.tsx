import type { CoreVersion } from '@/api/records/configuration'
import { Expire, type ExpiredCredentials } from '@/features/access/expire/Expire'
import { DHomeContainer } from '@/features/access/home/Home'
import { Setup } from '@/features/access/setup/Setup'
import { Informations } from '@/features/public/informations/Informations'
import { Maps } from '@/features/public/map/Maps'
import { OpenAccount } from '@/features/public/openAccount/OpenAccount'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { Profile } from '@/reducers/profiles/types'
import { publicBackground } from '@/ui/screen/publicBackground'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'

declare global {
  interface Routes {
    Home: undefined
    ProfileSelection: undefined
    /** Leads to the step that is due. */
    Setup: undefined
    /** Leads to the change of the first credential that has expired. */
    Expire: ExpiredCredentials
    Informations: undefined
    /** No screen has this name: it leads to the login that the profile has set up. */
    Auth: { profile: Profile }
    AuthUserPwd: { profile?: Profile; fingerprint?: boolean; hideCancel?: boolean }
    AuthPin: { profile?: Profile; fingerprint?: boolean }
    AuthErrorStatus: { errors: string[] }
    Contacts: undefined
    /** Also a route of the private area. */
    ExchangeRate: { isPublic?: boolean; selectedDatabase?: CoreVersion['id'] }
  }
}

const AuthUserPwd = lazy(() => import('@/features/access/auth/AuthUserPwdScreen'))
const AuthPin = lazy(() => import('@/features/access/auth/AuthPinScreen'))
const AuthErrorStatus = lazy(() => import('@/features/access/auth/AuthErrorStatusScreen'))

/** What a customer reaches before logging in, and on the way in. */
export const Public = createStackNavigator({
  Home: { screen: DHomeContainer },
  ProfileSelection: { screen: Scene(lazy(() => import('@/features/access/profiles/ProfileSelectionScreen'))) },
  Setup: { screen: Setup },
  Expire: { screen: Expire },
  Informations: { screen: Informations },
  AuthUserPwd: { screen: Scene(AuthUserPwd, publicBackground) },
  AuthPin: { screen: Scene(AuthPin, publicBackground) },
  AuthErrorStatus: { screen: Scene(AuthErrorStatus) },
  Maps: { screen: Maps },
  Contacts: {
    screen: Scene(
      lazy(() => import('@/features/public/contacts/ContactsScreen')),
      publicBackground,
    ),
  },
  OpenAccount: { screen: OpenAccount },
  ExchangeRate: {
    screen: Scene(lazy(() => import('@/features/public/exchange/ExchangeRateScreen'))),
    params: { isPublic: true },
  },
})
