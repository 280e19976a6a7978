import type { AccountType } from '@/api/records/accounts'
import { getSelectedAccount } from '@/features/accounts/selectors'
import type { RootState } from '@/reducers/root'
import type { Movement } from './types'

export const getMovement = ({ movements }: RootState, movementId: string) => movements.entities[movementId]

export const getMovementsIds = (state: RootState, accountType: AccountType) =>
  getSelectedAccount(state, accountType)?.movements

export const getMovementsOffset = ({ movements }: RootState) => movements.offset

/**
 * A movement's category and subcategory. One of a current account that the bank has not classified takes the defaults
 * of its genre: here and not on arrival, since the categories may come after the page.
 */
export function getClassification({ categories }: RootState, movement: Movement, accountType: AccountType) {
  const takesDefaults = movement.category === undefined && accountType === 'current'
  const genre = categories[movement.amount > 0 ? 'revenue' : 'expenses']
  const categoryId = takesDefaults ? genre.defaultCategory : movement.category
  const category = categoryId === undefined ? undefined : categories.categories[categoryId]
  const subcategoryId = movement.subcategory ?? (takesDefaults ? category?.defaultSubcategory : undefined)
  return { category, subcategory: subcategoryId === undefined ? undefined : categories.subcategories[subcategoryId] }
}
