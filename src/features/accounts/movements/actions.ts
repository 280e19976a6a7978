import type { AsyncActionType } from '@/api/asyncActionType'
import { movementsOperations } from '@/api/groups/movements'
import { plainRequest } from '@/api/plainRequest'
import type { AccountType } from '@/api/records/accounts'
import type { MovementDetails } from '@/api/records/movements'
import type { RequestAction } from '@/api/requestAction'
import type { PageRequestAction } from '@/ui/lists/usePagedList'
import { normalizer } from './normalizer'
import {
  type LoadedDetails,
  MOVEMENT_DETAILS,
  type Movement,
  type MovementQuery,
  NEXT_MOVEMENTS,
  REFRESH_MOVEMENTS,
} from './types'

type PageQuery = MovementQuery & { accountType?: AccountType; offset?: string }

const pageRequest =
  (type: AsyncActionType) =>
  ({ accountNumber, accountType: _type, ...params }: PageQuery): PageRequestAction<Movement> => ({
    type: type.DEFAULT,
    request: plainRequest(movementsOperations.getMovements, accountNumber, { params }),
    onSuccess: normalizer.movements,
    meta: { accountNumber, page: { offset: params.offset } },
  })

export const getMovementList = pageRequest(REFRESH_MOVEMENTS)
export const getNextMovements = pageRequest(NEXT_MOVEMENTS)

type MovementKey = { accountNumber: string; movementId: string }

export const getMovementDetails = ({ accountNumber, movementId }: MovementKey): RequestAction<LoadedDetails> => ({
  type: MOVEMENT_DETAILS.DEFAULT,
  request: plainRequest(movementsOperations.getMovementDetails, accountNumber, movementId),
  onSuccess: ({ payer, payee, fromTo, type: _type, category: _category, ...details }: MovementDetails) => ({
    movementId,
    details: { ...details, fromTo: payer || payee || fromTo },
  }),
})
