import Tabs from '@/ui/screen/Tabs'
import type { ScheduledTransferType } from '../types'
import DTransfersScheduledList from './ScheduledList'

declare global {
  interface Routes {
    /** No tab has this name: each goes by its type. */
    ScheduledTransfersTab: { transferType: ScheduledTransferType; isQueryOnly: boolean }
  }
}

/** One tab for each type. Without any, there is no navigator. */
export function createScheduledTransfersTabs(isQueryOnly: boolean, types: readonly ScheduledTransferType[]) {
  const routes = types.map(transferType => {
    const label = Tabs.Item({
      label: `transfers.scheduled.type.${transferType}`,
      activeColor: 'dark',
      inactiveColor: 'dark-light-solid',
    })
    const params = { transferType, isQueryOnly }
    return [transferType, { screen: DTransfersScheduledList, params, ...label }] as const
  })
  if (routes.length === 0) return undefined

  return Tabs(Object.fromEntries(routes), {
    tabBarPosition: 'top',
    tabBarOptions: { dark: true, upperCaseLabel: true },
    // Where transfers can be cancelled, a swipe belongs to the row.
    swipeEnabled: isQueryOnly,
  })
}
