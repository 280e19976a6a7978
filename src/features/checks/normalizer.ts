import type { ChecksInformations, ChecksPage } from '@/api/records/checks'
import { having, normalize } from '@/utils/normalize'

export const normalizer = {
  /** An entry without numbers names no cheque, and its cancellation would name none either. */
  checks({ checks = [], offset }: ChecksPage) {
    const numbered = checks.filter(({ number }) => number?.[0] && number.at(-1))
    return { ...normalize(numbered, 'id'), offset }
  },

  /** An order names a type by its code and a branch by its name: one that lacks it can't be ordered. */
  informations: ({ checkTypes, branches }: Partial<ChecksInformations>): ChecksInformations => ({
    checkTypes: having(checkTypes, 'type').map(each => ({ ...each, description: each.description || each.type })),
    branches: having(branches, 'name').map(each => ({ ...each, code: each.code || each.name })),
  }),
}
