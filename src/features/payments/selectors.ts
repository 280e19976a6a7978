import { createSelector } from '@reduxjs/toolkit'
import { getHeldPermissions } from '@/features/access/session/rights'
import type { RootState } from '@/reducers/root'
import { entityLists } from './actions'
import { entityKinds, kindsUnder } from './paymentKinds'
import type { EntityKind, Payee, Payments } from './types'

const kindOf = (_: RootState, kind: EntityKind) => kind

/** The kinds whose entities a kind's screens offer: its own, and of the others on them those that the customer may see. */
const getOfferedKinds = createSelector(
  [(state: RootState) => state.system.config.servicePayments, kindOf, getHeldPermissions],
  (added, own, held): EntityKind[] =>
    kindsUnder(own, entityKinds, added).filter(kind => kind === own || held.includes(entityLists[kind].permission)),
)

/** The same, in the order in which the bank is asked for them. */
export const getAskedKinds = createSelector([getOfferedKinds], offered =>
  entityKinds.filter(kind => offered.includes(kind)),
)

/** One without a picture gets that of its list. */
export function toPayee({ payments, defaultImages }: Payments['entities'], kind: EntityKind, id: string): Payee {
  const listed = payments[kind][id]
  return { ...listed, key: `${kind} ${id}`, kind, id, image: listed?.image || defaultImages[kind] }
}

/** What a kind's screens offer. */
export const getPayees = createSelector(
  [(state: RootState) => state.payments.entities, (state: RootState) => state.payments.result, getOfferedKinds],
  (entities, result, kinds) => kinds.flatMap(kind => result[kind].map(id => toPayee(entities, kind, id))),
)
