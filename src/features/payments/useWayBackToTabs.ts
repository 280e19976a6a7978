import { reset } from '@/navigation/actions'
import { useNavigation } from '@/navigation/hooks'
import type { KindRoute } from './paymentKinds'

/** In a tab of the grouped payments, the `resetNavigation` that opens that tab anew. Elsewhere there is none. */
export function useWayBackToTabs(initialRouteName: KindRoute) {
  const { outer } = useNavigation()
  if (!outer) return undefined
  return () =>
    outer.dispatch(reset('AngolaPayments', [{ routeName: 'AngolaPaymentsTab', params: { initialRouteName } }]))
}
