import type { Screen } from '@/navigation/createNavigator'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { publicBackground } from '@/ui/screen/publicBackground'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'

declare global {
  interface Routes {
    ProfileSetup: undefined
    QuickBalanceSetup: undefined
    SetupPin: undefined
    SetupFingerprint: undefined
  }
}

const step = (screen: Screen) => ({ screen: Scene(screen, publicBackground) })

/** The setup after a login. */
export const Setup = createStackNavigator({
  ProfileSetup: step(lazy(() => import('./ProfileSetupScreen'))),
  QuickBalanceSetup: step(lazy(() => import('./QuickBalanceSetupScreen'))),
  SetupPin: step(lazy(() => import('./SetupPinScreen'))),
  SetupFingerprint: step(lazy(() => import('./SetupFingerprintScreen'))),
})
