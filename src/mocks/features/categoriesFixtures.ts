import { normalizer } from '@/features/accounts/categories/normalizer'
import * as samples from '../replies/categories'

export const categoriesFixtures = {
  getUserCategories: {
    raw: samples.getUserCategories,
    normalized: normalizer.categories({ categories: samples.getUserCategories }),
  },
}
