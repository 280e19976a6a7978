import { useMemo } from 'react'
import type { RequestAction } from '@/api/requestAction'
import type { MessageId } from '@/i18n/messages'
import { useAppDispatch } from '@/reducers/hooks'
import type { LoadedPage, PagedList } from '@/reducers/pagedList'
import { type Load, outcomeOf, useLoad } from '@/ui/screen/useLoad'
import { denormalize } from '@/utils/normalize'
import EmptyList from './EmptyList'
import ListFailure from './ListFailure'

export type PageRequestAction<Row> = RequestAction<LoadedPage<Row>> & {
  meta: { page: { offset?: string }; [name: string]: unknown }
}

type Asked<Row> = PageRequestAction<Row> | undefined

type Options<Query, Row> = {
  /** Where the reducer keeps the pages. */
  list: PagedList<Row> | undefined
  /** All that the list is asked for, as plain data: account, day, filter. Without it, nothing is asked. */
  query: Query | undefined
  /** The request for the first page, or with an `offset` for the next one. Where it gives none, the rows stay. */
  getPage: (query: Query & { offset?: string }) => Asked<Row> | Promise<Asked<Row>>
  emptyId: MessageId
  /** As of a `Load`. */
  isBarred?: boolean
}

let loads = 0

/**
 * Loads the first page at each showing, at a pull and when the query changes, and the next one at the list's end.
 * Rows and cursor are used under the query that they answer, and under no other.
 */
export function usePagedList<Query extends object, Row>({
  list,
  query,
  getPage,
  emptyId,
  isBarred,
}: Options<Query, Row>) {
  const dispatch = useAppDispatch()
  const key = JSON.stringify(query ?? null)

  function ask(load: number, offset?: string) {
    const send = (request: Asked<Row>) =>
      request && dispatch({ ...request, meta: { ...request.meta, page: { key, load, offset } } })
    const request = query && getPage({ ...query, offset })
    return request instanceof Promise ? request.then(send) : send(request)
  }

  const first: Load = { ...useLoad(() => ask(++loads), key), isBarred }
  const own = first.hasLoaded && !first.isOutOfDate && list?.key === key ? list : undefined
  // Another screen has filled the list with its rows meanwhile. Ours aren't none: they come again at the next showing.
  const isTaken = first.status === 'loaded' && query !== undefined && !own
  const load: Load = isTaken ? { ...first, status: 'waiting' } : first
  const { entities, result } = own ?? {}
  const rows = useMemo(() => (entities && result ? denormalize({ entities, result }) : []), [entities, result])

  const inPlaceOfRows = {
    data: undefined,
    waiting: undefined,
    empty: <EmptyList messageId={emptyId} />,
    failed: <ListFailure load={load} />,
  }

  return {
    rows,
    load,
    /** To be spread over a scrollable or a selectable list. */
    listProps: {
      data: rows,
      keyExtractor: (_: Row, index: number) => String(result?.[index]),
      infiniteScroll: true,
      onEndReached: () => (own?.offset ? ask(own.load, own.offset) : undefined),
      onRefresh: load.reload,
      ListEmptyComponent: inPlaceOfRows[outcomeOf(load, rows.length === 0)],
    },
  }
}
