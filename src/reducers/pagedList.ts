import type { UnknownAction } from '@reduxjs/toolkit'
import type { AsyncActionType } from '@/api/asyncActionType'
import type { Page } from '@/api/records/paging'
import { type Normalized, withLoaded } from '@/utils/normalize'

/** For a list that can't be asked for without one, where the configuration names none. */
export const PAGE_SIZE = 20

/** A request's `meta.page`. A first page has no `offset`; `key` and `load` are those of the `usePagedList` that asks. */
type PageRequest = { offset?: string; key?: string; load?: number }

/** What the request's `onSuccess` gives: `{ ...normalize(reply.cheques, 'id'), offset: reply.offset }`. */
export type LoadedPage<Row> = Normalized<Row> & Page

export type PagedList<Row> = Normalized<Row> & {
  /** What the rows and the cursor were asked for. */
  key?: string
  offset?: string
  /** The number of the latest load from the first page. Only its pages are taken. */
  load: number
}

export const emptyPagedList = <Row>(): PagedList<Row> => ({ entities: {}, result: [], load: 0 })

type PageAction<Row> = { type: string; payload?: LoadedPage<Row>; meta?: { page?: PageRequest } }

/** The matcher for `storePage`, from the action types of the first and of the next pages. */
export const isPageOf =
  <Row, Meta = unknown>(...families: AsyncActionType[]) =>
  (action: UnknownAction): action is PageAction<Row> & { meta: Meta } =>
    families.some(({ PENDING, FULFILLED }) => action.type === PENDING || action.type === FULFILLED)

/**
 * Changes a reducer's draft of a list. A failure changes nothing: rows and cursor stay for another try. `members` are
 * what is loaded for a row alone, and outlives a new page. A page that doesn't tell what it was asked for is taken, too.
 */
export function storePage<Row extends object>(
  list: PagedList<Row>,
  { payload, meta }: PageAction<Row>,
  ...members: (keyof Row)[]
) {
  const { key, load = list.load, offset }: PageRequest = meta?.page ?? {}
  if (load < list.load) return
  list.load = load
  if (!payload) return
  const entities = key === list.key ? withLoaded(payload.entities, list.entities, ...members) : payload.entities

  if (!offset) {
    list.key = key
    list.entities = entities
    list.result = payload.result
  } else if (key === undefined || (key === list.key && offset === list.offset)) {
    const held = new Set(list.result)
    list.result.push(...payload.result.filter(id => !held.has(id)))
    Object.assign(list.entities, entities)
  } else return

  // A cursor that leads to its own page would be followed for ever.
  list.offset = payload.offset && payload.offset !== offset ? payload.offset : undefined
}
