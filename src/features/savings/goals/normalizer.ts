import type { SavingsPage } from '@/api/records/savings'
import { normalize } from '@/utils/normalize'
import type { ListedGoals } from './types'

export const normalizer = {
  savings: ({ savings, offset }: SavingsPage): ListedGoals => ({ ...normalize(savings, 'id'), offset }),
}
