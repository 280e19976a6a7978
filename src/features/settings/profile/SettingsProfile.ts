/*
 * Declares the routes of the profile's settings with their parameters, and builds the stack that
 * maps each to its screen. The screens are imported lazily, so the code of one is loaded when it
 * is needed and not with the stack.
 */
import type { UpdateUserDetailsBody } from '@/api/records/users'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { StatusParams, SummaryParams } from '@/reducers/confirmations'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'

/**
 * Names the changed field, from which the summary and the status build their message IDs.
 */
type Change = { fieldType: keyof UpdateUserDetailsBody }

/**
 * Merges into the global Routes interface, which is how useParams can type the parameters by route
 * name. The keys here and those of the stack below must stay the same.
 */
declare global {
  interface Routes {
    SettingsProfileMenu: undefined
    SettingsProfileFiscalID: undefined
    SettingsProfileID: undefined
    SettingsProfilePersonalData: undefined
    SettingsProfileOtherData: undefined
    SettingsProfileEmail: undefined
    SettingsProfilePhone: undefined
    SettingsProfileObservations: undefined
    /**
     * Carries the sent fields as well as the name, because the summary looks up the value as
     * fields[fieldType].
     */
    SettingsProfileSummary: Change & { fields: UpdateUserDetailsBody } & SummaryParams
    SettingsProfileStatus: Change & StatusParams
  }
}

export const SettingsProfile = createStackNavigator({
  SettingsProfileMenu: { screen: Scene(lazy(() => import('./ProfileMenuScreen'))) },
  SettingsProfileFiscalID: { screen: Scene(lazy(() => import('./FiscalIDScreen'))) },
  SettingsProfileID: { screen: Scene(lazy(() => import('./IDScreen'))) },
  SettingsProfilePersonalData: { screen: Scene(lazy(() => import('./PersonalDataScreen'))) },
  SettingsProfileOtherData: { screen: Scene(lazy(() => import('./OtherDataScreen'))) },
  SettingsProfileEmail: { screen: Scene(lazy(() => import('./EmailScreen'))) },
  SettingsProfilePhone: { screen: Scene(lazy(() => import('./PhoneScreen'))) },
  SettingsProfileObservations: { screen: Scene(lazy(() => import('./ObservationsScreen'))) },
  SettingsProfileSummary: { screen: Scene(lazy(() => import('./ProfileSummaryScreen'))) },
  SettingsProfileStatus: { screen: Scene(lazy(() => import('./ProfileStatusScreen'))) },
})
