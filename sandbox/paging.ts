import { invalidField } from './Refusal.ts'
import type { Call } from './route.ts'

/** The page that the query's `limit` and `offset` ask for, and the cursor of the next one, if there is one. */
export function pageOf<Row>(all: Row[], { limit, offset }: Call['query']) {
  const start = offset ? Number(/^from-(\d+)$/.exec(offset)?.[1]) : 0
  if (Number.isNaN(start)) throw invalidField('offset')
  const end = start + (Number(limit) || 20)
  return { rows: all.slice(start, end), offset: end < all.length ? `from-${end}` : undefined }
}
