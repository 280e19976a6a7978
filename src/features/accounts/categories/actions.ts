import { movementsOperations } from '@/api/groups/movements'
import { plainRequest } from '@/api/plainRequest'
import type { RequestAction } from '@/api/requestAction'
import { normalizer } from './normalizer'
import { type Assignment, type Categories, GET_CATEGORIES, SET_MOVEMENT_CATEGORY } from './types'

export const getUserCategories = (): RequestAction<Categories> => ({
  type: GET_CATEGORIES.DEFAULT,
  request: plainRequest(movementsOperations.getUserCategories),
  onSuccess: normalizer.categories,
})

export const mapCategory = (
  accountNumber: string,
  movementId: string,
  categoryId: number,
  subcategoryId: number,
): RequestAction => ({
  type: SET_MOVEMENT_CATEGORY.DEFAULT,
  request: plainRequest(movementsOperations.mapCategory, {
    data: { accountNumber, movementId, categoryId, subcategoryId },
  }),
  meta: { movementId, categoryId, subcategoryId } satisfies Assignment,
})
