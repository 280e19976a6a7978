import { lazy } from 'react'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import Scene from '@/ui/screen/Scene'

const screen = Scene(lazy(() => import('./ExpireScreen')))

/** Every name starts with "Expire", by which the navigation guard knows that going back ends the session. */
export const Expire = createStackNavigator({
  ExpirePassword: { screen, params: { mode: 'password' } },
  ExpireConfirmationKey: { screen, params: { mode: 'confirmationkey' } },
})
