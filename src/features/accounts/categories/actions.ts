import { MovementsApiFp } from '@/api/groups/movements'
import type { RequestAction } from '@/api/requestAction'
import { normalizer } from './normalizer'
import { type Assignment, type Categories, GET_CATEGORIES, SET_MOVEMENT_CATEGORY } from './types'

const api = MovementsApiFp()

export const getUserCategories = (): RequestAction<Categories> => ({
  type: GET_CATEGORIES.DEFAULT,
  request: api.getUserCategories(),
  onSuccess: normalizer.categories,
})

export const mapCategory = (
  accountNumber: string,
  movementId: string,
  categoryId: number,
  subcategoryId: number,
): RequestAction => ({
  type: SET_MOVEMENT_CATEGORY.DEFAULT,
  request: api.mapCategory({ accountNumber, movementId, categoryId, subcategoryId }),
  meta: { movementId, categoryId, subcategoryId } satisfies Assignment,
})
