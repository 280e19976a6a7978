import { createStackNavigator } from '@/navigation/createStackNavigator'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'
import { PinChangeSteps } from './PinChangeSteps'

declare global {
  interface Routes {
    SettingsAuthenticationPinSetup: undefined
    SettingsAuthenticationPinMenu: undefined
    SettingsAuthenticationPinChange: undefined
  }
}

const PinChangeWizard = Object.assign(
  lazy(() => import('./PinChangeWizard')),
  { router: PinChangeSteps.router },
)

export const SettingsAuthenticationPin = createStackNavigator(
  {
    SettingsAuthenticationPinSetup: { screen: Scene(lazy(() => import('./PinSetupScreen'))) },
    SettingsAuthenticationPinMenu: { screen: Scene(lazy(() => import('./PinMenuScreen'))) },
    SettingsAuthenticationPinChange: { screen: PinChangeWizard },
  },
  { initialRouteName: 'SettingsAuthenticationPinMenu' },
)
