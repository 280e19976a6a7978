/*
 * Drives `usePagedList` through a rendered list whose requests stay open until a test answers
 * them, by number in the order in which they were sent. The actions that the app records are
 * folded into one module-level slice when `Rows` selects it, and the hook takes rows and cursor
 * from there. `open` therefore resets that slice while no account is shown, and only then shows
 * account A, which sends request 0. Steps settle before the next one begins, so a test can answer
 * late or out of order and then compare rows, requests and alert.
 */
import { createReducer, type UnknownAction } from '@reduxjs/toolkit'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { asyncActionType } from '@/api/asyncActionType'
import { errorResponse, type SentRequest } from '@/mocks/cannedBank'
import { renderInApp } from '@/mocks/renderInApp'
import { useAppSelector } from '@/reducers/hooks'
import { emptyPagedList, isPageOf, storePage } from '@/reducers/pagedList'
import { normalize } from '@/utils/normalize'
import ScrollableList from './ScrollableList'
import { type PageRequestAction, usePagedList } from './usePagedList'

type Row = { id: string }
const GET_ROWS = asyncActionType('GET_ROWS')

/**
 * The `page` given here does not last: before it dispatches, the hook puts its own in that place,
 * with the query's key and the number of the load beside the offset.
 */
const getPage = (query: { account: string; offset?: string }): PageRequestAction<Row> => ({
  type: GET_ROWS.DEFAULT,
  request: { url: 'rows', method: 'GET', params: query },
  onSuccess: (reply: { rows?: Row[]; offset?: string }) => ({
    ...normalize(reply.rows, 'id'),
    offset: reply.offset,
  }),
  meta: { page: { offset: query.offset } },
})

const reducer = createReducer(emptyPagedList<Row>(), builder => {
  builder.addMatcher(isPageOf<Row>(GET_ROWS), storePage)
})

// The slice is no part of the application's store: it follows what the chain hands to the reducers.
let reduced: UnknownAction[] = []
let slice = reducer.getInitialState()
/**
 * `splice(0)` empties the record, so an action is reduced once however often this runs. With
 * nothing new it returns the same object, and the selector sees no change.
 */
function selectSlice() {
  slice = reduced.splice(0).reduce(reducer, slice)
  return slice
}

/**
 * Without an account the query is undefined, and the hook asks for nothing.
 */
function Rows({ account }: { account?: string }) {
  const list = useAppSelector(selectSlice)
  const { listProps } = usePagedList({
    list,
    query: account ? { account } : undefined,
    getPage,
    emptyId: 'movements.empty',
  })
  return <ScrollableList {...listProps} testID="list" renderItem={({ item }) => <Text testID="row">{item.id}</Text>} />
}

/**
 * Runs the timers that are due and lets settled promises go on, without moving the clock.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(0))
const page = (ids: string, offset?: string) => ({ rows: [...ids].map(id => ({ id })), offset })
const refused = errorResponse({ error: { code: 2351 } })
const rows = () =>
  screen
    .queryAllByTestId('row')
    .map(row => row.props.children)
    .join('')
const refreshControl = () => screen.getByTestId('list').props.refreshControl.props

async function open() {
  const answers: ((reply: unknown) => void)[] = []
  const app = await renderInApp(<Rows />, {
    replies: { 'GET rows': () => new Promise(resolve => answers.push(resolve)) },
  })
  reduced = app.actions
  slice = reducer.getInitialState()
  const after = async (step: unknown) => {
    await step
    await settle()
  }
  const show = (account: string) => after(app.rerender(<Rows account={account} />))
  await show('A')
  return {
    show,
    // A number that has not been sent yet is passed over without an error.
    answer: (request: number, reply: unknown) => after(answers[request]?.(reply)),
    reachEnd: () => after(fireEvent(screen.getByTestId('list'), 'endReached')),
    pull: () => after(act(() => refreshControl().onRefresh())),
    retry: () => after(fireEvent.press(screen.getByTestId('retryList'))),
    // Account, then cursor: 'A' is the first page of A, 'A@2' the one that follows cursor '2'.
    asked: () =>
      app.sent
        .filter(({ route }) => route === 'GET rows')
        .map(({ query }: SentRequest) => Object.values(query).join('@')),
    alert: () => app.store.getState().errors.global.coreMessages,
  }
}

test.each([
  { name: 'no cursor', last: undefined },
  { name: 'an empty cursor', last: '' },
  { name: 'the same cursor again', last: '2' },
])('pages follow one at a time, a repeated row shows once, and $name ends them', async ({ last }) => {
  const list = await open()
  await list.answer(0, page('ab', '2'))
  await list.reachEnd()
  // This second call comes while request 1 is still open, and must not send another.
  await list.reachEnd()
  expect(screen.getByTestId('nextPage')).toBeOnTheScreen()
  await list.answer(1, page('bc', last))
  await list.reachEnd()
  expect(rows()).toBe('abc')
  expect(list.asked()).toEqual(['A', 'A@2'])
  expect(screen.queryByTestId('nextPage')).toBeNull()
})

test('pages follow by themselves until they fill the screen', async () => {
  const list = await open()
  // Rows count as 80 high in a list of 400. Three make 240 and six make 480, which both still
  // bring a page; nine make 720 and bring none.
  const measure = (rows: number) => fireEvent(screen.getByTestId('list'), 'contentSizeChange', 390, rows * 80)
  await fireEvent(screen.getByTestId('list'), 'layout', { nativeEvent: { layout: { height: 400 } } })
  for (const [request, ids] of ['abc', 'def', 'ghi'].entries()) {
    await list.answer(request, page(ids, ids))
    await measure(rows().length)
    // The same size told again must not ask for a further page.
    await measure(rows().length)
  }
  expect(list.asked()).toEqual(['A', 'A@abc', 'A@def'])
})

test('rows, cursor and late pages of one account never reach another', async () => {
  const list = await open()
  await list.answer(0, page('ab', '2'))
  await list.reachEnd()
  await list.show('B')
  // Until B's first page is in, the hook finds no list under B's key, and so has no cursor to ask
  // with.
  await list.reachEnd()
  expect(screen.queryByText(/./)).toBeNull()
  await list.answer(2, page('x', '2'))
  // This page is A's. Its cursor '3' must not take the place of B's '2', as the last request
  // shows.
  await list.answer(1, page('c', '3'))
  await list.reachEnd()
  expect(rows()).toBe('x')
  expect(list.asked()).toEqual(['A', 'A@2', 'B', 'B@2'])
})

test('a superseded load neither brings rows nor fails the list', async () => {
  const list = await open()
  await list.pull()
  await list.pull()
  // Opening sent request 0 and the two pulls 1 and 2, so 2 is the load that counts.
  await list.answer(2, page('new'))
  await list.answer(0, page('old'))
  await list.answer(1, refused)
  expect(rows()).toBe('new')
  expect(list.alert()).toBeUndefined()
})

test('a failed first page is not emptiness', async () => {
  const list = await open()
  await list.answer(0, refused)
  expect(screen.queryByText('There are no available movements')).toBeNull()
  await list.retry()
  // A reply that succeeds without rows is emptiness, unlike the refusal before it.
  await list.answer(1, { rows: null })
  expect(screen.getByText('There are no available movements')).toBeOnTheScreen()
})

test('a failed next page or refresh ends its spinner, is told, and leaves the rows', async () => {
  const list = await open()
  await list.answer(0, page('a', '2'))
  await list.reachEnd()
  await list.answer(1, refused)
  // After a failure the list's end sends nothing more; request 2 comes from the retry.
  await list.reachEnd()
  expect(screen.queryByTestId('nextPage')).toBeNull()
  expect(list.asked()).toHaveLength(2)
  await list.retry()
  await list.answer(2, page('b'))

  await list.pull()
  expect(refreshControl().refreshing).toBe(true)
  await list.answer(3, refused)
  expect(refreshControl().refreshing).toBe(false)
  expect(list.alert()).toEqual(['Error getting pending operations'])
  expect(rows()).toBe('ab')
})
