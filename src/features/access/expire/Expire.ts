import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { Preset } from '@/navigation/routes'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'
import type { Mode } from './ExpireCredentials'

export type ExpiredCredentials = { passwordExpired?: boolean; confirmationKeyExpired?: boolean }

declare global {
  interface Routes {
    ExpirePassword: ExpiredCredentials & Preset<{ mode: Mode }>
    ExpireConfirmationKey: ExpiredCredentials & Preset<{ mode: Mode }>
  }
}

const screen = Scene(lazy(() => import('./ExpireScreen')))

/** The change of an expired credential on the way in. */
export const Expire = createStackNavigator({
  ExpirePassword: { screen, params: { mode: 'password' } },
  ExpireConfirmationKey: { screen, params: { mode: 'confirmationkey' } },
})
