import { createSelector } from '@reduxjs/toolkit'
import type { RootState } from '@/reducers/root'
import type { Payee } from './PaymentItem'
import { entityKinds, kindsUnder } from './paymentKinds'
import type { EntityKind, Payments } from './types'

const kindOf = (_: RootState, kind: EntityKind) => kind

/** The kinds whose entities a kind's screens offer. */
export const getOfferedKinds = createSelector(
  [(state: RootState) => state.system.config.servicePayments, kindOf],
  (added, kind): EntityKind[] => kindsUnder(kind, entityKinds, added),
)

export const getEntityIds = createSelector(
  [(state: RootState) => state.payments.result, getOfferedKinds],
  (result, kinds) => [...new Set(kinds.flatMap(kind => result[kind]))],
)

/** A number that several lists hold is of the kind that comes first here. */
const precedence = { phonePayment: 1, service: 2, phoneAccount: 3 }
const byPrecedence = [...entityKinds].sort((one, other) => precedence[one] - precedence[other])

export const getEntityType = (result: Payments['result'], id: string) =>
  byPrecedence.find(kind => result[kind].includes(id)) ?? 'service'

/** An entity as it is shown: with a picture in any case, and by its number alone when no list holds it. */
export const toPayee = (id: string, entity: Payee | undefined, defaultImage: string | undefined): Payee => ({
  id,
  name: entity?.name,
  image: entity?.image || defaultImage,
})
