import type { Numeric } from '@/api/records/money'
import type { ParamsOf } from '@/navigation/routes'
import type { TransactionRoutes } from '@/reducers/confirmations'
import {
  chargePhoneAccount,
  getChargePhoneAccountPaymentValues,
  getPhoneChargesPaymentValues,
  getServiceEntitiesProductsValues,
  payService,
  requestPhoneCharge,
} from '../actions'
import { paymentKinds } from '../paymentKinds'

type Payment = ParamsOf<'ServicePaymentsStepOne'>

/** The request for a payment's amount rules. A service has rules only through its product. */
export function amountRulesRequest({ entity, product }: Payment) {
  const requests = {
    service: () => product && getServiceEntitiesProductsValues(entity.id, product.code),
    phonePayment: () => getPhoneChargesPaymentValues(entity.id),
    phoneAccount: () => getChargePhoneAccountPaymentValues(entity.id),
  }
  return requests[entity.kind]()
}

/** The order of the entity's kind, which leads on through the routes of the screens that began it. */
export function entityPayment(payment: Payment, amount: Numeric) {
  const { type, entity, account: debitAccount, product, reference, reusing, resetNavigation } = payment
  const { route } = paymentKinds[type]

  /** What is sent is what the summary shows and what the status saves. */
  function routed<Body extends { entity: string; reference?: string }>(fields: Body) {
    const { reference } = fields
    const meta: TransactionRoutes = {
      summary: { routeName: `${route}Summary`, params: { debitAccount, entity, product, reference, amount } },
      status: {
        routeName: `${route}Status`,
        params: { type, entityType: entity.kind, reusing, resetNavigation, fields, paidFrom: debitAccount.number },
      },
    }
    return { ...fields, meta }
  }

  const body = { account: debitAccount.number, entity: entity.id, amount }
  const orders = {
    service: () => payService(routed({ ...body, reference, product: product?.code ?? null })),
    phonePayment: () => requestPhoneCharge(routed(body)),
    phoneAccount: () => chargePhoneAccount(routed({ ...body, reference })),
  }
  return orders[entity.kind]()
}
