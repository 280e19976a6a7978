import type { ComponentType } from 'react'
import { lazy } from '@/utils/lazy'

/** By the name that the address gives: `?gallery=buttons`. */
export const sections: Record<string, ComponentType> = {
  texts: lazy(() => import('./sections/Texts')),
  buttons: lazy(() => import('./sections/Buttons')),
  iconButtons: lazy(() => import('./sections/IconButtons')),
  headers: lazy(() => import('./sections/Headers')),
  progress: lazy(() => import('./sections/Progress')),
  navigation: lazy(() => import('./sections/Navigation')),
  textFields: lazy(() => import('./sections/TextFields')),
  forms: lazy(() => import('./sections/Forms')),
  steps: lazy(() => import('./sections/Steps')),
  accounts: lazy(() => import('./sections/Accounts')),
  choices: lazy(() => import('./sections/Choices')),
  controls: lazy(() => import('./sections/Controls')),
  modals: lazy(() => import('./sections/Modals')),
  feedback: lazy(() => import('./sections/Feedback')),
  orders: lazy(() => import('./sections/Orders')),
  status: lazy(() => import('./sections/Status')),
  transfers: lazy(() => import('./sections/Transfers')),
  bills: lazy(() => import('./sections/Bills')),
  cards: lazy(() => import('./sections/Cards')),
  pills: lazy(() => import('./sections/Pills')),
  lists: lazy(() => import('./sections/Lists')),
  longLists: lazy(() => import('./sections/LongLists')),
  carousels: lazy(() => import('./sections/Carousels')),
  dates: lazy(() => import('./sections/Dates')),
  charts: lazy(() => import('./sections/Charts')),
  maps: lazy(() => import('./sections/Maps')),
  icons: lazy(() => import('./sections/Icons')),
  brandArt: lazy(() => import('./sections/BrandArt')),
}
