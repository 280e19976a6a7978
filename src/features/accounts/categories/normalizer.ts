import type { CategoriesReply, CategoryGenre } from '@/api/records/movements'
import { having, normalize } from '@/utils/normalize'
import type { Categories } from './types'

const idsOf = (records?: { id: number }[]) => having(records, 'id').map(({ id }) => id)

const genreOf = (genre?: CategoryGenre) => ({ defaultCategory: genre?.defaultCategory, items: idsOf(genre?.items) })

export const normalizer = {
  categories(reply: Partial<CategoriesReply>): Categories {
    const { expenses, revenue }: Partial<CategoriesReply['categories']> = reply.categories ?? {}
    const all = [expenses, revenue].flatMap(genre => genre?.items ?? [])
    const categories = all.map(category => ({ ...category, subcategories: idsOf(category.subcategories) }))
    const subcategories = all.flatMap(category => category.subcategories ?? [])
    return {
      expenses: genreOf(expenses),
      revenue: genreOf(revenue),
      categories: normalize(categories, 'id').entities,
      subcategories: normalize(subcategories, 'id').entities,
    }
  },
}
