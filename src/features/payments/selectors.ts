import { createSelector } from '@reduxjs/toolkit'
import type { RootState } from '@/reducers/root'
import type { Payee } from './PaymentItem'
import type { EntityKind, Payments } from './types'

const kindOf = (_: RootState, kind: EntityKind) => kind

const isPhoneKind = (kind: string) => kind === 'phonePayment' || kind === 'phoneAccount'

/** The kinds whose entities a kind's screens offer. The bank may add the phone kinds to the services. */
export const getOfferedKinds = createSelector(
  [(state: RootState) => state.system.config.servicePayments, kindOf],
  (added, kind): EntityKind[] => (kind === 'service' ? [kind, ...(added ?? []).filter(isPhoneKind)] : [kind]),
)

/** The same kinds in the order in which their entities are asked for. */
export const inLoadOrder = (kinds: EntityKind[]) =>
  (['service', 'phonePayment', 'phoneAccount'] as const).filter(kind => kinds.includes(kind))

export const getEntityIds = createSelector(
  [(state: RootState) => state.payments.result, getOfferedKinds],
  (result, kinds) => [...new Set(kinds.flatMap(kind => result[kind]))],
)

/** Of a number that two lists hold, the earlier kind here. */
export const getEntityType = (result: Payments['result'], id: string) =>
  (['phonePayment', 'service', 'phoneAccount'] as const).find(kind => result[kind].includes(id)) ?? 'service'

/** An entity as it is shown: with a picture in any case, and by its number alone when no list holds it. */
export const toPayee = (id: string, entity: Payee | undefined, defaultImage: string | undefined): Payee => ({
  id,
  name: entity?.name,
  image: entity?.image || defaultImage,
})
