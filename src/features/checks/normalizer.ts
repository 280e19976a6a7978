import type { ChecksPage } from '@/api/records/checks'
import { normalize } from '@/utils/normalize'

export const normalizer = {
  checks: ({ checks, offset }: ChecksPage) => ({ ...normalize(checks, 'id'), offset }),
}
