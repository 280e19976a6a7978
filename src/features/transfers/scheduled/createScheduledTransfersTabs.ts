import Tabs from '@/ui/screen/Tabs'
import type { ScheduledTransferType } from '../types'
import DTransfersScheduledList from './ScheduledList'

declare global {
  interface Routes {
    /** No tab has this name: each goes by its type. */
    ScheduledTransfersTab: { transferType: ScheduledTransferType; isQueryOnly: boolean }
  }
}

const known = ['internal', 'national', 'SPTR'] as const

/** One tab for each of the configured types, in their order. A setting that names none leaves all. */
export function createScheduledTransfersTabs(isQueryOnly: boolean, configured: readonly string[] = []) {
  const named = configured.flatMap(id => known.find(type => type === id) ?? [])
  const routes = (named.length > 0 ? named : known).map(transferType => {
    const label = Tabs.Item({
      label: `transfers.scheduled.type.${transferType}`,
      activeColor: 'dark',
      inactiveColor: 'dark-light-solid',
    })
    const params = { transferType, isQueryOnly }
    return [transferType, { screen: DTransfersScheduledList, params, ...label }] as const
  })
  return Tabs(Object.fromEntries(routes), {
    tabBarPosition: 'top',
    tabBarOptions: { dark: true, upperCaseLabel: true },
    // Where transfers can be cancelled, a swipe belongs to the row.
    swipeEnabled: isQueryOnly,
  })
}
