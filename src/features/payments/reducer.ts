import { createReducer } from '@reduxjs/toolkit'
import { isOutcomeOf } from '@/api/asyncActionType'
import type {
  DstvDetails,
  DstvFields,
  DstvInformations,
  DstvPriceReply,
  NetVendDetails,
  NetVendInformations,
  TopUpInformations,
} from '@/api/records/billPayments'
import type { PaymentCategoriesReply, PaymentValuesReply } from '@/api/records/payments'
import type { Fulfilled, Rejected } from '@/api/requestAction'
import { REQUEST_RUPE_TRANSFER } from '@/features/transfers/types'
import { clear } from '@/reducers/clear'
import { type DstvService, dstvServices } from '@/utils/businessConstants'
import type { EntityTable, ProductTable } from './normalizer'
import { entityKinds } from './paymentKinds'
import {
  type Dstv,
  type EntityKind,
  GET_CHARGE_PHONE_ACCOUNT_ENTITIES,
  GET_CHARGE_PHONE_ACCOUNT_ENTITIES_VALUES,
  GET_DSTV_DETAILS,
  GET_DSTV_FIELDS,
  GET_DSTV_INFORMATIONS,
  GET_DSTV_UPGRADE_DOWNGRADE,
  GET_PAYMENT_CATEGORIES,
  GET_PAYMENT_SERVICES_ENTITIES,
  GET_PAYMENT_SERVICES_ENTITIES_PRODUCTS,
  GET_PAYMENT_SERVICES_ENTITIES_VALUES,
  GET_PAYMENTS_NETVEND_DETAILS,
  GET_PAYMENTS_NETVEND_INFORMATIONS,
  GET_PHONE_CHARGES_ENTITIES,
  GET_PHONE_CHARGES_ENTITIES_VALUES,
  GET_TOPUP_PAYMENTS_INFORMATIONS,
  type Payments,
  REQUEST_DSTV_BOX_OFFICE,
  REQUEST_DSTV_DUE_PAYMENT,
  REQUEST_DSTV_UPGRADE_DOWNGRADE,
  REQUEST_PAYMENT_NETVEND,
  REQUEST_PAYMENT_SERVICES,
  REQUEST_PHONE_CHARGE,
  REQUEST_PHONE_CHARGE_ACCOUNT,
  REQUEST_RUPE_PAYMENT,
  REQUEST_TAXES_PAYMENT,
  REQUEST_TOPUP_PAYMENTS,
} from './types'

const noIds = { phonePayment: [], phoneAccount: [], service: [] }

export const initialState: Payments = {
  status: {},
  entities: {
    payments: { phonePayment: {}, phoneAccount: {}, service: {} },
    products: {},
    defaultImages: {},
    categories: [],
  },
  result: { ...noIds, categories: noIds },
  dstv: { services: [] },
  topup: {},
  netvend: { informations: {}, details: {} },
}

/** What brings each kind's entities. */
const entityRequests = {
  service: GET_PAYMENT_SERVICES_ENTITIES,
  phonePayment: GET_PHONE_CHARGES_ENTITIES,
  phoneAccount: GET_CHARGE_PHONE_ACCOUNT_ENTITIES,
}

const storeEntities =
  (kind: EntityKind) =>
  ({ entities, result }: Payments, { payload, meta }: Fulfilled<EntityTable, { category?: string } | undefined>) => {
    result[kind] = [...new Set([...result[kind], ...payload.result])]
    if (meta?.category) result.categories[kind] = payload.result
    Object.assign(entities.payments[kind], payload.entities.entities)
    entities.defaultImages[kind] = payload.defaultImage
  }

/** Of an entity or a product that is not held, nothing is kept. */
const storeValues =
  (kind: EntityKind) =>
  ({ entities }: Payments, { payload, meta }: Fulfilled<PaymentValuesReply, { entity: string; product?: string }>) => {
    const payee = meta.product ? entities.products[meta.entity]?.[meta.product] : entities.payments[kind][meta.entity]
    if (payee) payee.values = payload.values
  }

const isOutcome = isOutcomeOf<Payments['status']>(
  REQUEST_PAYMENT_SERVICES,
  REQUEST_PHONE_CHARGE_ACCOUNT,
  REQUEST_PHONE_CHARGE,
  REQUEST_TAXES_PAYMENT,
  REQUEST_RUPE_PAYMENT,
  REQUEST_RUPE_TRANSFER,
  REQUEST_DSTV_UPGRADE_DOWNGRADE,
  REQUEST_DSTV_BOX_OFFICE,
  REQUEST_DSTV_DUE_PAYMENT,
  REQUEST_PAYMENT_NETVEND,
  REQUEST_TOPUP_PAYMENTS,
)

type Subscriber = Pick<Dstv, 'customerNumber' | 'smartCard'>

export const paymentsReducer = createReducer(initialState, builder => {
  for (const kind of entityKinds) builder.addCase(entityRequests[kind].FULFILLED, storeEntities(kind))
  builder
    .addCase(GET_PHONE_CHARGES_ENTITIES_VALUES.FULFILLED, storeValues('phonePayment'))
    .addCase(GET_CHARGE_PHONE_ACCOUNT_ENTITIES_VALUES.FULFILLED, storeValues('phoneAccount'))
    .addCase(GET_PAYMENT_SERVICES_ENTITIES_VALUES.FULFILLED, storeValues('service'))
    .addCase(
      GET_PAYMENT_SERVICES_ENTITIES_PRODUCTS.FULFILLED,
      (state, { payload, meta }: Fulfilled<ProductTable, { entity: string }>) => {
        state.entities.products[meta.entity] = payload.entities.product
      },
    )
    .addCase(GET_PAYMENT_CATEGORIES.FULFILLED, (state, { payload }: Fulfilled<PaymentCategoriesReply>) => {
      state.entities.categories = payload.categories
    })
    .addCase(GET_TOPUP_PAYMENTS_INFORMATIONS.FULFILLED, (state, { payload }: Fulfilled<TopUpInformations>) => {
      state.topup = payload
    })
    .addCase(GET_PAYMENTS_NETVEND_INFORMATIONS.FULFILLED, (state, { payload }: Fulfilled<NetVendInformations>) => {
      state.netvend.informations = payload
    })
    .addCase(GET_PAYMENTS_NETVEND_DETAILS.FULFILLED, (state, { payload }: Fulfilled<NetVendDetails>) => {
      state.netvend.details = payload
    })
    .addCase(
      GET_DSTV_INFORMATIONS.FULFILLED,
      (state, { payload, meta }: Fulfilled<Partial<DstvInformations>, Subscriber>) => {
        state.status = {}
        state.dstv.customerName = payload.customerName
        state.dstv.customerNumber = meta.customerNumber
        state.dstv.smartCard = meta.smartCard
        // A service that this application doesn't know can't be offered.
        state.dstv.services = (payload.services ?? []).flatMap(key => dstvServices[key] ?? [])
      },
    )
    .addCase(GET_DSTV_INFORMATIONS.REJECTED, (state, { payload }: Rejected) => {
      state.status = payload
      state.dstv.services = undefined
    })
    .addCase(GET_DSTV_FIELDS.FULFILLED, (state, { payload, meta }: Fulfilled<DstvFields, { type: DstvService }>) => {
      Object.assign(state.dstv, { [meta.type]: payload[meta.type] })
    })
    .addCase(GET_DSTV_FIELDS.REJECTED, (state, { payload, meta }: Rejected<{ type: DstvService }>) => {
      state.dstv[meta.type] = payload
    })
    .addCase(GET_DSTV_UPGRADE_DOWNGRADE.FULFILLED, ({ dstv }, { payload }: Fulfilled<DstvPriceReply>) => {
      if (dstv.upgradeDowngrade) dstv.upgradeDowngrade.amount = payload.amount
    })
    .addCase(GET_DSTV_DETAILS.FULFILLED, (state, { payload }: Fulfilled<DstvDetails>) => {
      state.dstv = payload
    })
    .addCase(clear, () => initialState)
    .addMatcher(isOutcome, (state, { payload = {} }) => ({ ...state, status: payload }))
})
