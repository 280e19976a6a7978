import type { SavingsPage } from '@/api/records/savings'
import { normalize } from '@/utils/normalize'
import { withoutNulls } from '@/utils/withoutNulls'
import type { ListedGoals } from './types'

export const normalizer = {
  savings(reply: SavingsPage): ListedGoals {
    const { savings, offset } = withoutNulls(reply)
    return { ...normalize(savings, 'id'), offset }
  },
}
