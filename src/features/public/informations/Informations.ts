import type { InstitutionalItem } from '@/api/records/informations'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'
import { BankInformationsTabs } from './BankInformationsTabs'
import type { IllustratedNews } from './types'

declare global {
  interface Routes {
    BankInformations: undefined
    NewsDetails: { news?: IllustratedNews }
    InstitutionalDetails: { data: InstitutionalItem; site: string }
  }
}

const BankInformations = Object.assign(
  lazy(() => import('./BankInformationsScreen')),
  { router: BankInformationsTabs.router },
)

export const Informations = createStackNavigator({
  BankInformations: { screen: Scene(BankInformations) },
  NewsDetails: { screen: Scene(lazy(() => import('./news/NewsDetailsScreen'))) },
  InstitutionalDetails: { screen: Scene(lazy(() => import('./institutional/InstitutionalDetailsScreen'))) },
})
