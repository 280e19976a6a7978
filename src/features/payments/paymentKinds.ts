import type { Permission } from '@/api/Permissions'
import { type PaymentType, paymentTypes } from '@/utils/businessConstants'
import { type MenuId, menuRoutes } from '@/utils/constants'
import type { ValueOf } from '@/utils/valueOf'

const kind = <Id extends MenuId>(menuId: Id, report: Permission) => ({ menuId, route: menuRoutes[menuId], report })

/** A kind's `route` begins the names of all its screens. Its receipt needs the permission `report`. */
export const paymentKinds = {
  service: kind('service-payments', 'reportServicePayment'),
  phonePayment: kind('phone-payments', 'reportPhoneCharges'),
  phoneAccount: kind('phone-account-payments', 'reportChargePhoneAccount'),
  taxes: kind('taxes-payments', 'rupeServicePaymentReport'),
  taxesTransfer: kind('taxes-payments', 'rupeTransferReport'),
} satisfies Record<PaymentType, unknown>

/** The kinds with a form of their own. A tax transfer has that of the taxes. */
export const formKinds = Object.values(paymentTypes).filter(kind => kind !== 'taxesTransfer')

/** Those whose form pays an entity. */
export const entityKinds = ['service', 'phonePayment', 'phoneAccount'] as const

/** The `kinds` that the screens of one deal with: itself. The bank may have those of the services deal with others, too. */
export function kindsUnder<Kind extends PaymentType>(
  kind: Kind,
  kinds: readonly Kind[],
  added: readonly string[] = [],
) {
  if (kind !== 'service') return [kind]
  return [...new Set<string>([kind, ...added])].flatMap(name => kinds.filter(known => known === name))
}

/** The route of a kind's stack, and of its tab among the grouped payments. */
export type KindRoute = ValueOf<typeof paymentKinds>['route']
