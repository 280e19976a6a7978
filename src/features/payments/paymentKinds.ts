import type { Permission } from '@/api/Permissions'
import type { PaymentType } from '@/utils/businessConstants'
import type { KindRoute } from './params'

/** A kind's `route` begins the names of all its screens. Its receipt needs the permission `report`. */
export const paymentKinds = {
  service: { route: 'ServicePayments', report: 'reportServicePayment' },
  phonePayment: { route: 'PhonePayments', report: 'reportPhoneCharges' },
  phoneAccount: { route: 'PhoneAccountPayments', report: 'reportChargePhoneAccount' },
  taxes: { route: 'TaxesPayments', report: 'rupeServicePaymentReport' },
  taxesTransfer: { route: 'TaxesPayments', report: 'rupeTransferReport' },
} as const satisfies Record<PaymentType, { route: KindRoute; report: Permission }>
