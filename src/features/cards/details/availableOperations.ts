import { type Permission, Permissions } from '@/api/Permissions'
import type { CardType } from '@/api/records/cards'
import type { RemoteConfig } from '@/reducers/system'
import type { CardAction } from '@/utils/businessConstants'
import type { StoredCard } from '../types'

/** The alerts by SMS are not among them: nobody may switch those. */
const operationPermissions = {
  activate: Permissions.ActivateCard,
  cancel: Permissions.CancelCard,
  block: Permissions.BlockDebitCard,
  unblock: Permissions.UnblockDebitCard,
  'change-daily-limit': Permissions.SubmitDailyLimit,
  'cash-advance': Permissions.RequestCashAdvance,
  limit: Permissions.UpdateCreditCardLimit,
  'payment-option': Permissions.UpdatePaymentOption,
  payment: Permissions.CardAccountPayment,
  'recharge-schedule': Permissions.ChangePrePaidCardSchedule,
  recharge: Permissions.ChargePrePaidCard,
  'previous-recharges': Permissions.GetPrePaidChargingHistory,
  'scheduled-recharges': Permissions.GetPrepaidScheduledTopUp,
  'recharge-cancel': Permissions.DeletePrePaidScheduling,
} satisfies Partial<Record<CardAction, Permission>>

const operationFeatureToggles: Partial<Record<CardAction, string>> = {
  block: 'blockUnblockEMISDebitCard',
  unblock: 'blockUnblockEMISDebitCard',
  'change-daily-limit': 'changeDailyLimitEMISDebitCard',
}

const prepaidConsultations: CardAction[] = ['scheduled-recharges', 'previous-recharges']
const disabledPrepaidOperations: CardAction[] = ['recharge-schedule', 'recharge', 'scheduled-recharges']

const isKnown = (id: string): id is keyof typeof operationPermissions => Object.hasOwn(operationPermissions, id)

/** Of what the bank offers for the card, that which the customer may do and the configuration leaves on. */
export function filterAvailableOperations(
  card: StoredCard,
  cardType: CardType,
  permissions: readonly string[],
  { features, prepaidCardOperations }: RemoteConfig,
): CardAction[] {
  const offered = [
    ...(card.details?.availableOperations ?? []),
    ...(cardType === 'prePaid' ? prepaidConsultations : []),
  ]
  const isRestricted = Boolean(card.component) && card.component === prepaidCardOperations?.component

  function isSwitchedOn(operation: CardAction) {
    if (isRestricted && disabledPrepaidOperations.includes(operation)) return false
    const toggle = operationFeatureToggles[operation]
    // Unlike other toggles, these are on until the configuration says otherwise.
    return !toggle || features?.[toggle] === undefined || Boolean(features[toggle])
  }

  return [...new Set(offered)]
    .filter(isKnown)
    .filter(operation => permissions.includes(operationPermissions[operation]) && isSwitchedOn(operation))
}
