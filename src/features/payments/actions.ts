import { paymentsOperations as operations } from '@/api/groups/payments'
import type { Operation } from '@/api/operation'
import type { Permission } from '@/api/Permissions'
import { plainRequest } from '@/api/plainRequest'
import type {
  PaymentCategoriesReply,
  PaymentValuesReply,
  PhoneAccountPaymentBody,
  PhoneChargeBody,
  ServicePaymentBody,
  TaxPaymentBody,
} from '@/api/records/payments'
import type { RequestAction } from '@/api/requestAction'
import { type TransactionRoutes, transactional } from '@/reducers/confirmations'
import { type EntityTable, normalizer, type ProductTable } from './normalizer'
import {
  type EntityKind,
  GET_CHARGE_PHONE_ACCOUNT_ENTITIES,
  GET_CHARGE_PHONE_ACCOUNT_ENTITIES_VALUES,
  GET_PAYMENT_CATEGORIES,
  GET_PAYMENT_SERVICES_ENTITIES,
  GET_PAYMENT_SERVICES_ENTITIES_PRODUCTS,
  GET_PAYMENT_SERVICES_ENTITIES_VALUES,
  GET_PHONE_CHARGES_ENTITIES,
  GET_PHONE_CHARGES_ENTITIES_VALUES,
  REQUEST_PAYMENT_SERVICES,
  REQUEST_PHONE_CHARGE,
  REQUEST_PHONE_CHARGE_ACCOUNT,
  REQUEST_TAXES_PAYMENT,
} from './types'

type Type = { DEFAULT: string }

/** The order that every payment is. */
export const payment = <Body>(
  type: Type,
  operation: Operation & { body: { content?: Body } },
  data: NoInfer<Body>,
  meta: TransactionRoutes,
) => transactional({ type: type.DEFAULT, request: plainRequest(operation, { data }), meta })

const entitiesAt =
  (type: Type, operation: Operation) =>
  (category?: string): RequestAction<EntityTable> => ({
    type: type.DEFAULT,
    request: plainRequest(operation, { params: { category } }),
    onSuccess: normalizer.entities,
    meta: { category },
  })

const valuesAt =
  (type: Type, operation: (typeof operations)['getPhoneChargesPaymentValues' | 'getChargePhoneAccountPaymentValues']) =>
  (entity: string): RequestAction<PaymentValuesReply> => ({
    type: type.DEFAULT,
    // The bank takes it twice.
    request: { ...plainRequest(operation, entity), params: { entity } },
    onSuccess: normalizer.values,
    meta: { entity },
  })

type Routed<Body> = Body & { meta: TransactionRoutes }

export const getPhoneChargesEntities = entitiesAt(GET_PHONE_CHARGES_ENTITIES, operations.getPhoneChargesEntities)

export const getPhoneChargesPaymentValues = valuesAt(
  GET_PHONE_CHARGES_ENTITIES_VALUES,
  operations.getPhoneChargesPaymentValues,
)

export const requestPhoneCharge = ({ account, entity, amount, meta }: Routed<PhoneChargeBody>) =>
  payment(REQUEST_PHONE_CHARGE, operations.phoneCharges, { account, entity, amount }, meta)

export const getChargePhoneAccountEntities = entitiesAt(
  GET_CHARGE_PHONE_ACCOUNT_ENTITIES,
  operations.getChargePhoneAccountEntities,
)

export const getChargePhoneAccountPaymentValues = valuesAt(
  GET_CHARGE_PHONE_ACCOUNT_ENTITIES_VALUES,
  operations.getChargePhoneAccountPaymentValues,
)

export const chargePhoneAccount = ({ account, entity, amount, reference, meta }: Routed<PhoneAccountPaymentBody>) =>
  payment(REQUEST_PHONE_CHARGE_ACCOUNT, operations.chargePhoneAccount, { account, entity, amount, reference }, meta)

export const getServiceEntities = entitiesAt(GET_PAYMENT_SERVICES_ENTITIES, operations.getServiceEntities)

export const getServiceEntitiesProducts = (entity: string): RequestAction<ProductTable> => ({
  type: GET_PAYMENT_SERVICES_ENTITIES_PRODUCTS.DEFAULT,
  request: plainRequest(operations.getServiceEntitiesProducts, entity),
  onSuccess: normalizer.products,
  meta: { entity },
})

export const getServiceEntitiesProductsValues = (
  entity: string,
  product: string,
): RequestAction<PaymentValuesReply> => ({
  type: GET_PAYMENT_SERVICES_ENTITIES_VALUES.DEFAULT,
  request: plainRequest(operations.getServiceEntitiesProductsValues, entity, product),
  onSuccess: normalizer.values,
  meta: { entity, product },
})

export const payService = ({ account, entity, amount, reference, product, meta }: Routed<ServicePaymentBody>) =>
  payment(REQUEST_PAYMENT_SERVICES, operations.payService, { account, entity, amount, reference, product }, meta)

export const rupeServicePayment = (body: TaxPaymentBody, meta: TransactionRoutes) =>
  payment(REQUEST_TAXES_PAYMENT, operations.rupeServicePayment, body, meta)

export const getPaymentCategories = (): RequestAction<PaymentCategoriesReply> => ({
  type: GET_PAYMENT_CATEGORIES.DEFAULT,
  request: plainRequest(operations.getPaymentsCategories),
  onSuccess: normalizer.categories,
})

/** The request for each kind's entities, and the permission of the same name. */
export const entityLists = {
  service: { get: getServiceEntities, permission: 'getServiceEntities' },
  phonePayment: { get: getPhoneChargesEntities, permission: 'getPhoneChargesEntities' },
  phoneAccount: { get: getChargePhoneAccountEntities, permission: 'getChargePhoneAccountEntities' },
} as const satisfies Record<EntityKind, { get: unknown; permission: Permission }>
