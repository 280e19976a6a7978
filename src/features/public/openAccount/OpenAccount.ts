/*
 * Declares what each route of the account opening takes as params, and builds its two navigators.
 * The outer one holds the conditions and, as a single screen, the inner one with the steps from
 * the terms to the status. Screens hand their data on through the params.
 */
import type { MapMarker } from '@/api/records/branches'
import { mapSearchScreen } from '@/features/public/map/Maps'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { Preset } from '@/navigation/routes'
import type { StatusParams } from '@/reducers/confirmations'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'
import type { Applicant, Plan } from './params'
import type { Documents } from './types'

declare global {
  // The params grow from Plan to Applicant to Applicant with Documents. A step therefore has to
  // pass on what it was given, as the summary builds the whole request from its own params.
  interface Routes {
    OpenAccount: undefined
    OpenAccountConditions: Plan
    OpenAccountSteps: undefined
    OpenAccountTerms: Plan
    OpenAccountStepOne: Plan
    OpenAccountMap: Applicant & { filteredMarker?: MapMarker }
    OpenAccountMapSearch: Preset<{ routeName: 'OpenAccountMap' }>
    OpenAccountStepTwo: Applicant
    OpenAccountSummary: Applicant & Documents
    OpenAccountStatus: StatusParams
  }
}

/**
 * The keys here are the names that navigate and usePreload are called with, so they have to agree
 * with Routes.
 */
const OpenAccountSteps = createStackNavigator({
  OpenAccountTerms: { screen: Scene(lazy(() => import('./TermsScreen'))) },
  OpenAccountStepOne: { screen: Scene(lazy(() => import('./personalData/StepOneScreen'))) },
  OpenAccountMap: { screen: Scene(lazy(() => import('./CounterScreen'))) },
  OpenAccountMapSearch: { screen: mapSearchScreen, params: { routeName: 'OpenAccountMap' } },
  OpenAccountStepTwo: { screen: Scene(lazy(() => import('./documents/StepTwoScreen'))) },
  OpenAccountSummary: { screen: Scene(lazy(() => import('./OpenAccountSummaryScreen'))) },
  OpenAccountStatus: { screen: Scene(lazy(() => import('./OpenAccountStatusScreen'))) },
})

export const OpenAccount = createStackNavigator({
  OpenAccountConditions: { screen: Scene(lazy(() => import('./ConditionsScreen'))) },
  OpenAccountSteps: { screen: OpenAccountSteps },
})
