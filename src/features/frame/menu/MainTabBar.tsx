import type { ComponentProps } from 'react'
import Tabs from '@/ui/screen/Tabs'
import { useMayOpen } from './useMayOpen'

/** The main tabs, without the agenda where the menu doesn't offer it either. */
export function MainTabBar({ tabs, ...options }: Omit<ComponentProps<typeof Tabs.Primary>, 'theme'>) {
  const hasAgenda = useMayOpen('ScheduledPayment')
  const offered = hasAgenda ? tabs : tabs.filter(({ route }) => route.routeName !== 'ScheduledPayment')
  return <Tabs.Primary {...options} tabs={offered} />
}
