import { createSelector } from '@reduxjs/toolkit'
import { getHeldPermissions } from '@/features/access/session/rights'
import type { RootState } from '@/reducers/root'
import { entityLists } from './actions'
import type { Payee } from './PaymentItem'
import { entityKinds, kindsUnder } from './paymentKinds'
import type { EntityKind } from './types'

const kindOf = (_: RootState, kind: EntityKind) => kind

/** The kinds whose entities a kind's screens offer: its own, and of the others on them those that the customer may see. */
export const getOfferedKinds = createSelector(
  [(state: RootState) => state.system.config.servicePayments, kindOf, getHeldPermissions],
  (added, own, held): EntityKind[] =>
    kindsUnder(own, entityKinds, added).filter(kind => kind === own || held.includes(entityLists[kind].permission)),
)

export const getEntityIds = createSelector(
  [(state: RootState) => state.payments.result, getOfferedKinds],
  (result, kinds) => [...new Set(kinds.flatMap(kind => result[kind]))],
)

/** A number that several of the lists on offer hold is of the kind that comes last here. */
const precedence = { phoneAccount: 1, service: 2, phonePayment: 3 }
const byPrecedence = [...entityKinds].sort((one, other) => precedence[one] - precedence[other])

/** What a kind's screens offer, by number, each with the kind as which it is paid there. */
export const getOfferedEntities = createSelector(
  [(state: RootState) => state.payments.entities.payments, getOfferedKinds],
  (entities, kinds) =>
    Object.fromEntries(
      byPrecedence
        .filter(kind => kinds.includes(kind))
        .flatMap(entityType =>
          Object.entries(entities[entityType]).map(([id, entity]) => [id, { ...entity, id, entityType }] as const),
        ),
    ),
)

/** An entity as it is shown: with a picture in any case, and by its number alone when no list holds it. */
export const toPayee = (id: string, entity: Payee | undefined, defaultImage: string | undefined): Payee => ({
  id,
  name: entity?.name,
  image: entity?.image || defaultImage,
})
