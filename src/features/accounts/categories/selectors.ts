import type { IntlShape } from 'react-intl'
import { labelOf } from '@/i18n/labelOf'
import type { RootState } from '@/reducers/root'
import type { Genre } from './types'

export const getUserCategories = ({ categories }: RootState) => categories.categories

export const getSubCategories = ({ categories }: RootState) => categories.subcategories

export const getCategoriesType = ({ categories }: RootState, genre: Genre) => categories[genre]

export const getHasCategories = (state: RootState) => Object.keys(getUserCategories(state)).length > 0

// These two give a new record at each call: read them with `shallowEqual`.

/** A name that the catalogue lacks shows in the bank's own wording. */
export function getCategory(state: RootState, categoryId: number, intl: IntlShape) {
  const { name, description = '' } = getUserCategories(state)[categoryId] ?? {}
  return { id: categoryId, label: labelOf(intl, 'movement.categories', name) ?? description, icon: name }
}

export function getSubCategory(state: RootState, subcategoryId: number, intl: IntlShape) {
  const { name, description = '' } = getSubCategories(state)[subcategoryId] ?? {}
  return { id: subcategoryId, label: labelOf(intl, 'movement.subcategories', name) ?? description }
}
