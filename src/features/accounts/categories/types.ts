import { asyncActionType } from '@/api/asyncActionType'
import type { CategoriesReply, MovementCategory, MovementSubcategory } from '@/api/records/movements'

export const GET_CATEGORIES = asyncActionType('GET_CATEGORIES')
export const SET_MOVEMENT_CATEGORY = asyncActionType('SET_MOVEMENT_CATEGORY')

export type Genre = keyof CategoriesReply['categories']

export type Category = Omit<MovementCategory, 'subcategories'> & { subcategories: number[] }

export type Categories = Record<Genre, { defaultCategory?: number; items: number[] }> & {
  categories: Record<number, Category>
  subcategories: Record<number, MovementSubcategory>
}

/** The `meta` of `SET_MOVEMENT_CATEGORY`. */
export type Assignment = { movementId: string; categoryId: number; subcategoryId: number }
