import type { AsyncActionType } from '@/api/asyncActionType'
import { MovementsApiFp } from '@/api/groups/movements'
import type { AccountMovement, MovementDetails, MovementPage } from '@/api/records/movements'
import type { RequestAction } from '@/api/requestAction'
import type { PageRequest } from '@/reducers/pagedList'
import type { PageRequestAction } from '@/ui/lists/usePagedList'
import { normalize } from '@/utils/normalize'
import {
  type LoadedDetails,
  MOVEMENT_DETAILS,
  type Movement,
  type MovementQuery,
  NEXT_MOVEMENTS,
  REFRESH_MOVEMENTS,
} from './types'

const toMovement = ({ category, subcategory, ...movement }: AccountMovement): Movement => ({
  ...movement,
  category: category?.id,
  subcategory: subcategory?.id,
})

const pageRequest =
  (type: AsyncActionType) =>
  ({ accountNumber, limit, ...conditions }: MovementQuery, page: PageRequest): PageRequestAction<Movement> => ({
    type: type.DEFAULT,
    request: {
      method: 'GET',
      url: `accounts/${encodeURIComponent(accountNumber)}/movements`,
      params: { limit, offset: page.offset, ...conditions },
    },
    onSuccess: ({ movements, offset }: MovementPage) => ({ ...normalize(movements?.map(toMovement), 'id'), offset }),
    meta: { accountNumber, page },
  })

export const getMovementList = pageRequest(REFRESH_MOVEMENTS)
export const getNextMovements = pageRequest(NEXT_MOVEMENTS)

type MovementKey = { accountNumber: string; movementId: string }

export const getMovementDetails = ({ accountNumber, movementId }: MovementKey): RequestAction<LoadedDetails> => ({
  type: MOVEMENT_DETAILS.DEFAULT,
  request: MovementsApiFp().getMovementDetails(accountNumber, movementId),
  onSuccess: ({ payer, payee, fromTo, type: _type, category: _category, ...details }: MovementDetails) => ({
    movementId,
    details: { ...details, fromTo: payer || payee || fromTo },
  }),
})
