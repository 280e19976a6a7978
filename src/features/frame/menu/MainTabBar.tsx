import type { ComponentProps } from 'react'
import { useMayOpen } from '@/features/access/session/rights'
import Tabs from '@/ui/screen/Tabs'

/** The main tabs. The agenda's place stays free until it is known whether the customer may read it. */
export function MainTabBar({ tabs, ...options }: Omit<ComponentProps<typeof Tabs.Primary>, 'theme'>) {
  const hasAgenda = useMayOpen('ScheduledPayment')
  const offered = tabs.flatMap(tab => {
    if (hasAgenda || tab.route.routeName !== 'ScheduledPayment') return tab
    return hasAgenda === undefined ? { ...tab, onPress: undefined } : []
  })
  return <Tabs.Primary {...options} tabs={offered} />
}
