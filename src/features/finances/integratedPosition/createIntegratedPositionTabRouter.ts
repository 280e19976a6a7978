/*
 * Builds the tabs of the position: the totals first, then a list for each type. The lists share
 * one screen component and are told apart by the `type` in their params, which also completes the
 * id of their label. Which tabs there are is settled when the router is created.
 */
import type { PatrimonyType } from '@/api/records/patrimony'
import type { MessageId } from '@/i18n/messages'
import type { Preset } from '@/navigation/routes'
import { hideTabItems } from '@/ui/screen/navigationUtils'
import Scene from '@/ui/screen/Scene'
import Tabs from '@/ui/screen/Tabs'
import DIntegratedPositionList from './IntegratedPositionList'
import DIntegratedTotal from './IntegratedTotal'

declare global {
  interface Routes {
    IntegratedTotal: undefined
    IntegratedAssets: Preset<{ type: PatrimonyType }>
    IntegratedLiabilities: Preset<{ type: PatrimonyType }>
    IntegratedOther: Preset<{ type: PatrimonyType }>
  }
}

const tab = (label: MessageId) => Tabs.Item({ label, textProps: { type: 'caption' } })

const groups = (type: PatrimonyType) => ({
  screen: Scene(DIntegratedPositionList, { barStyle: 'light-content' }),
  params: { type },
  ...tab(`integratedPosition.${type}`),
})

const routeConfig = {
  IntegratedTotal: {
    screen: Scene(DIntegratedTotal, { barStyle: 'light-content' }),
    ...tab('integratedPosition.total'),
  },
  IntegratedAssets: groups('assets'),
  IntegratedLiabilities: groups('liabilities'),
  IntegratedOther: groups('other'),
}

/**
 * A later change of `hasOtherTab` doesn't reach a router that exists already; it takes another
 * call, which gives a new navigator.
 */
export default function createIntegratedPositionTabRouter(hasOtherTab: boolean) {
  return Tabs(hideTabItems(routeConfig, hasOtherTab ? [] : ['IntegratedOther']), {
    tabBarPosition: 'top',
    tabBarOptions: { upperCaseLabel: true, tabStyle: { paddingHorizontal: 0 } },
  })
}
