import Tabs from '@/ui/screen/Tabs'
import { lazy } from '@/utils/lazy'

declare global {
  interface Routes {
    Institutional: undefined
    News: undefined
  }
}

const colors = { activeColor: 'dark', inactiveColor: 'dark-light-solid' } as const

export const BankInformationsTabs = Tabs(
  {
    Institutional: {
      screen: lazy(() => import('./institutional/InstitutionalScreen')),
      ...Tabs.Item({ label: 'app.institutional', ...colors }),
    },
    News: { screen: lazy(() => import('./news/NewsScreen')), ...Tabs.Item({ label: 'app.news', ...colors }) },
  },
  { tabBarPosition: 'top', tabBarOptions: { dark: true, upperCaseLabel: true } },
)
