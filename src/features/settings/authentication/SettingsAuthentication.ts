import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { Preset } from '@/navigation/routes'
import type { OrderEnd, StatusParams } from '@/reducers/confirmations'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'
import { SettingsAuthenticationPin } from './pin/SettingsAuthenticationPin'

declare global {
  interface Routes {
    SettingsAuthenticationMenu: undefined
    SettingsAuthenticationPin: undefined
    SettingsAuthenticationStatus: { type: 'pin' | 'pinSetup' | 'password' | 'confirmation' } & OrderEnd & StatusParams
    SettingsAuthenticationPassword: Preset<{ type: 'password' }>
    SettingsAuthenticationConfirmation: Preset<{ type: 'confirmation' }>
  }
}

const SecretChange = Scene(lazy(() => import('./SecretChangeScreen')))

export const SettingsAuthentication = createStackNavigator({
  SettingsAuthenticationMenu: { screen: Scene(lazy(() => import('./AuthenticationMenuScreen'))) },
  SettingsAuthenticationPin: { screen: SettingsAuthenticationPin },
  SettingsAuthenticationStatus: { screen: Scene(lazy(() => import('./AuthenticationStatusScreen'))) },
  SettingsAuthenticationPassword: { screen: SecretChange, params: { type: 'password' } },
  SettingsAuthenticationConfirmation: { screen: SecretChange, params: { type: 'confirmation' } },
})
