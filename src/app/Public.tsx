import { lazy } from 'react'
import { Expire } from '@/features/expire/Expire'
import { Home } from '@/features/home/Home'
import { Setup } from '@/features/setup/Setup'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { placeholderScreen } from '@/ui/screen/placeholderScreen'
import { publicBackground } from '@/ui/screen/publicBackground'
import Scene from '@/ui/screen/Scene'

const AuthUserPwd = lazy(() => import('@/features/auth/AuthUserPwdScreen'))
const AuthPin = lazy(() => import('@/features/auth/AuthPinScreen'))
const AuthErrorStatus = lazy(() => import('@/features/auth/AuthErrorStatusScreen'))

/** What a customer reaches before logging in, and on the way in. */
export const Public = createStackNavigator({
  Home: { screen: Home },
  ProfileSelection: { screen: Scene(lazy(() => import('@/features/profiles/ProfileSelectionScreen'))) },
  Setup: { screen: Setup },
  Expire: { screen: Expire },
  Informations: { screen: placeholderScreen('app.information') },
  AuthUserPwd: { screen: Scene(AuthUserPwd, publicBackground) },
  AuthPin: { screen: Scene(AuthPin, publicBackground) },
  AuthErrorStatus: { screen: Scene(AuthErrorStatus) },
  Maps: { screen: placeholderScreen('app.branches') },
  Contacts: { screen: placeholderScreen('app.contacts') },
  OpenAccount: { screen: placeholderScreen('openAccount.title') },
  ExchangeRate: { screen: placeholderScreen('exchange.title'), params: { isPublic: true } },
})
