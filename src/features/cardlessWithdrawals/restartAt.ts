import { reset } from '@/navigation/actions'
import type { RouteDescriptor } from '@/navigation/routes'

/** Starts the feature anew at the orders of a card, with `above` laid over them. */
export const restartAt = (cardNumber: string, ...above: RouteDescriptor[]) =>
  reset('CardlessWithdrawal', [{ routeName: 'CardlessWithdrawalContainer', params: { cardNumber } }, ...above])
