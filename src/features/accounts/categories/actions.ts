import { MovementsApiFp } from '@/api/groups/movements'
import type { CategoriesReply, CategoryGenre } from '@/api/records/movements'
import type { RequestAction } from '@/api/requestAction'
import { normalize } from '@/utils/normalize'
import { type Assignment, type Categories, GET_CATEGORIES, SET_MOVEMENT_CATEGORY } from './types'

const api = MovementsApiFp()

const idsOf = (records?: { id: number }[] | null) => (records ?? []).map(({ id }) => id)

const genreOf = (genre?: CategoryGenre) => ({ defaultCategory: genre?.defaultCategory, items: idsOf(genre?.items) })

function normalizeCategories({ categories: { expenses, revenue } }: CategoriesReply): Categories {
  const all = [expenses, revenue].flatMap(genre => genre?.items ?? [])
  const categories = all.map(category => ({ ...category, subcategories: idsOf(category.subcategories) }))
  const subcategories = all.flatMap(category => category.subcategories ?? [])
  return {
    expenses: genreOf(expenses),
    revenue: genreOf(revenue),
    categories: normalize(categories, 'id').entities,
    subcategories: normalize(subcategories, 'id').entities,
  }
}

export const getUserCategories = (): RequestAction<Categories> => ({
  type: GET_CATEGORIES.DEFAULT,
  request: api.getUserCategories(),
  onSuccess: normalizeCategories,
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
