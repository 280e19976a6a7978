import type { LoginMethod } from '@/reducers/profiles/types'
import type { RootState } from '@/reducers/root'

const order: LoginMethod[] = ['balance', 'pin', 'fingerprint']

/** The steps after the photo that this bank and this phone offer and the customer has neither done nor skipped. */
export function openSetupSteps({ bank, system }: RootState, isSettled: (step: LoginMethod) => boolean) {
  const offered = { balance: true, pin: bank.pin, fingerprint: bank.fingerprint && system.biometrics?.available }
  return order.filter(step => offered[step] && !isSettled(step))
}
