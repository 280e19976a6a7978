/*
 * Builds the settings stack from the menu and the four destinations it leads to. The menu, quick
 * balance and users screens are loaded lazily, while profile and authentication are passed in as
 * imported.
 */
import { createStackNavigator } from '@/navigation/createStackNavigator'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'
import { SettingsAuthentication } from './authentication/SettingsAuthentication'
import { SettingsProfile } from './profile/SettingsProfile'

/**
 * Merges into the global Routes type; undefined means that a route takes no params.
 */
declare global {
  interface Routes {
    SettingsAccounts: undefined
    SettingsUsers: undefined
    SettingsProfile: undefined
    SettingsAuthentication: undefined
  }
}

/**
 * The keys have to match the route names that the menu navigates to.
 */
export const Settings = createStackNavigator({
  Settings: { screen: Scene(lazy(() => import('./SettingsMenuScreen'))) },
  SettingsAccounts: { screen: Scene(lazy(() => import('./QuickBalanceScreen'))) },
  SettingsUsers: { screen: Scene(lazy(() => import('./UsersScreen'))) },
  SettingsProfile: { screen: SettingsProfile },
  SettingsAuthentication: { screen: SettingsAuthentication },
})
