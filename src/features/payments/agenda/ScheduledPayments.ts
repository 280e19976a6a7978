import { createStackNavigator } from '@/navigation/createStackNavigator'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'

declare global {
  interface Routes {
    ScheduledPaymentFilter: undefined
  }
}

const Agenda = lazy(() => import('./AgendaScreen'))
const Calendar = lazy(() => import('./CalendarScreen'))
const onGradient = { barStyle: 'light-content' } as const

export const ScheduledPaymentRouter = createStackNavigator({
  ScheduledPayment: { screen: Scene(Agenda, onGradient) },
  ScheduledPaymentFilter: { screen: Scene(Calendar, onGradient) },
})
