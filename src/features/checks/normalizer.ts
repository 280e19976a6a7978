import type { ChecksInformations, ChecksPage } from '@/api/records/checks'
import { normalize } from '@/utils/normalize'
import { withoutNulls } from '@/utils/withoutNulls'

export const normalizer = {
  /** An entry without numbers names no cheque, and its cancellation would name none either. */
  checks(reply: ChecksPage) {
    const { checks = [], offset } = withoutNulls(reply)
    const numbered = checks.filter(({ number }) => number?.[0] && number.at(-1))
    return { ...normalize(numbered, 'id'), offset }
  },

  /** An order names a type by its code and a branch by its name: one that lacks it can't be ordered. */
  informations(reply: Partial<ChecksInformations>): ChecksInformations {
    const { checkTypes = [], branches = [] } = withoutNulls(reply)
    return {
      checkTypes: checkTypes
        .filter(({ type }) => type)
        .map(each => ({ ...each, description: each.description || each.type })),
      branches: branches.filter(({ name }) => name).map(each => ({ ...each, code: each.code || each.name })),
    }
  },
}
