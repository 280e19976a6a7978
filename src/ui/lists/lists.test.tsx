import { act, fireEvent, renderHook, screen } from '@testing-library/react-native'
import { createRef, useState } from 'react'
import { Keyboard, Text, type ViewInstance } from 'react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { press } from '@/mocks/renderScreens'
import { renderWithState } from '@/mocks/renderWithState'
import Collapse from './Collapse'
import ParallaxList from './ParallaxList'
import ScrollableList, { type ScrollableListProps } from './ScrollableList'
import SearchableList from './SearchableList'
import SelectableList from './SelectableList'
import SimpleList from './SimpleList'
import { swipeTarget } from './TabView'
import TreeList, { type TreeEntry } from './TreeList'
import { useChoice } from './useChoice'

test('a section follows both the customer and a change of its prop', async () => {
  const callback = jest.fn()
  const setCollapsed = await renderWithState(false, collapsed => (
    <Collapse {...{ collapsed, callback }} content={<Text>Content</Text>} openIcon={<Text>Open</Text>} />
  ))
  // Who taps everything twice gets in, too.
  for (const _half of [1, 2]) await fireEvent.press(screen.getByTestId('collapseHeader'))
  expect(callback.mock.calls).toEqual([[true]])
  expect(screen.getByText(/Open|Content/)).toHaveTextContent('Open')
  await setCollapsed(true)
  await setCollapsed(false)
  expect(screen.getByText(/Open|Content/)).toHaveTextContent('Content')
})

test('a scroll puts the keyboard away, but not when a browser tells of it after the next screen has covered the list', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss')
  await renderInApp(<SimpleList testID="list" data={[]} renderItem={() => null} />)
  for (const height of [0, 600]) {
    expect(dismiss).not.toHaveBeenCalled()
    await fireEvent.scroll(screen.getByTestId('list'), { nativeEvent: { layoutMeasurement: { height } } })
  }
  expect(dismiss).toHaveBeenCalledTimes(1)
})

test('ticks belong to records: they keep their order, respect the limit, and leave with their row', async () => {
  type Row = { id: string; amount?: number }
  const draw = jest.fn(({ id, amount }: Row) => <Text>{`${id} ${amount}`}</Text>)
  let ticked: string[] = []
  function Approvals({ data }: { data: Row[] }) {
    const [selected, select] = useState(ticked)
    ticked = selected
    return (
      <SelectableList
        {...{ data, selected }}
        isSelectable
        renderItem={draw}
        onSelectionChange={select}
        disabled={selected.length >= 2}
      />
    )
  }
  const { rerender } = await renderInApp(<Approvals data={[{ id: 'a' }, { id: 'b' }, { id: 'c' }]} />)
  for (const id of 'cab') await press(`select-${id}`)
  expect(ticked).toEqual(['c', 'a'])
  expect(draw).toHaveBeenCalledTimes(3)

  await rerender(<Approvals data={[{ id: 'new' }, { id: 'b' }, { id: 'c', amount: 5 }]} />)
  expect(ticked).toEqual(['c'])
  expect(screen.getByRole('checkbox', { checked: true })).toHaveTextContent('c 5')
})

type Answer = (ids: string[], held: string[]) => string[]
test.each<{ owner: string; answer: Answer; ticked: string[] }>([
  { owner: 'only listens, and gives an equal array again', answer: () => ['a'], ticked: ['a', 'b', 'c'] },
  { owner: 'puts another in their place', answer: ids => (ids.length > 2 ? ['d'] : ids), ticked: ['d'] },
  { owner: 'clears them', answer: ids => (ids.length > 2 ? [] : ids), ticked: [] },
])('the ticks on show, under an owner that $owner', async ({ answer, ticked }) => {
  await renderWithState(['a'], (selected, select) => (
    <SelectableList
      data={[{ id: 'a' }, { id: 'b' }, { id: 'c' }, { id: 'd' }]}
      selected={selected}
      isSelectable
      renderItem={({ id }) => <Text>{id}</Text>}
      onSelectionChange={ids => select(answer(ids, selected))}
    />
  ))
  await press('select-b', 'select-c')
  expect(screen.queryAllByRole('checkbox', { checked: true }).map(row => row.props.testID)).toEqual(
    ticked.map(id => `select-${id}`),
  )
})

test('a refresh and a next page that give no promise last until other rows have come', async () => {
  const [onRefresh, onEndReached] = [jest.fn(), jest.fn(() => 'offset')]
  const old = ['a']
  const show = await renderWithState(old, data => (
    <ScrollableList
      testID="list"
      data={data}
      keyExtractor={row => row}
      renderItem={({ item }) => <Text>{item}</Text>}
      refreshProps={{ onRefresh }}
      infiniteScroll
      onEndReached={onEndReached}
    />
  ))
  const list = () => screen.getByTestId('list')
  const waits = () => [list().props.refreshControl.props.refreshing, screen.queryByTestId('nextPage') !== null]

  await act(() => list().props.refreshControl.props.onRefresh())
  for (const _time of [1, 2]) await fireEvent(list(), 'endReached')
  expect(waits()).toEqual([true, true])
  for (const rows of [['b'], old]) {
    await show(rows)
    expect(waits()).toEqual([false, false])
  }
  for (const asked of [onRefresh, onEndReached]) expect(asked).toHaveBeenCalledTimes(1)
})

test("a long list's rows are drawn again when what they read beside their record changes", async () => {
  const rates = { EUR: 1 }
  const [data, renderItem] = [['EUR'], () => <Text>{rates.EUR}</Text>]
  const show = await renderWithState(rates.EUR, rate => (
    <ScrollableList data={data} keyExtractor={row => row} renderItem={renderItem} extraData={rate} />
  ))
  rates.EUR = 2
  await show(rates.EUR)
  expect(screen.getByText('2')).toBeOnTheScreen()
})

test('the list under a header keeps its place, also when its function is a new one at each drawing', async () => {
  const show = await renderWithState(['a'], data => (
    <ParallaxList
      scrollViewComponent={(list: ScrollableListProps<string>) => <ScrollableList {...list} testID="list" />}
      data={data}
      keyExtractor={row => row}
      renderItem={({ item }) => <Text>{item}</Text>}
    />
  ))
  const list = screen.getByTestId('list')
  await show(['b'])
  expect(screen.getByTestId('list')).toBe(list)
  expect(list).toHaveTextContent('b')
})

test("a menu's folder can draw its entries in another way, and tells where it stands", async () => {
  const [folder, content] = [createRef<ViewInstance>(), createRef<ViewInstance>()]
  const rename = ({ title }: TreeEntry, index: number, last: number) => (
    <TreeList.Item key={title} title={`${title} ${index} of ${last}`} />
  )
  await renderInApp(
    <TreeList
      data={[{ title: 'Cards', isOpen: true, items: [{ title: 'Debit' }, { title: 'Credit' }] }]}
      renderItem={entry => <TreeList.Item key={entry.title} {...entry} renderItem={rename} itemRef={folder} />}
      contentRef={content}
    />,
  )
  expect(screen.getAllByRole('button').map(row => row.props.testID)).toEqual([
    'menu-Cards',
    'menu-Debit 0 of 1',
    'menu-Credit 1 of 1',
  ])
  expect([folder.current, content.current]).not.toContain(null)
})

test('a choice stays while it is on offer', async () => {
  const { result, rerender } = await renderHook((ids: string[]) => useChoice(ids, 'b'), {
    initialProps: ['a', 'b', 'c'],
  })
  const chosen = [result.current[0]]
  await act(() => result.current[1]('c'))
  for (const ids of [['c', 'b'], ['a', 'b'], ['a'], []]) {
    await rerender(ids)
    chosen.push(result.current[0])
  }
  expect(chosen).toEqual(['b', 'c', 'b', 'a', undefined])
})

test('a past search is reported like a typed one, and cancelling empties the query first', async () => {
  const heard: string[] = []
  await renderInApp(
    <SearchableList
      focused
      onChangeText={query => heard.push(query)}
      onCancel={() => heard.push('cancel')}
      lastSearches={[1]}
      lastResults={pick => <Text testID="past" onPress={() => pick({ name: 'EUR' })} />}
      ListComponent={<Text>Results</Text>}
      FilterComponent={<Text>Filter</Text>}
    />,
  )
  await press('past')
  await act(() => jest.advanceTimersByTime(1000))
  expect(screen.getByText('Results')).toBeOnTheScreen()
  await press('cancelSearch')
  expect(screen.getByText('Filter')).toBeOnTheScreen()
  expect(heard).toEqual(['EUR', '', 'cancel'])
})

test.each([
  { name: 'a long drag', dx: 101, vx: 0, from: 5, to: 4 },
  { name: 'a short flick', dx: -10, vx: -0.4, from: 2, to: 3 },
  { name: 'a short drag', dx: -99, vx: -0.2, from: 2, to: 2 },
  { name: 'past the last', dx: -200, vx: -1, from: 5, to: 5 },
  { name: 'before the first', dx: 200, vx: 1, from: 0, to: 0 },
])('a swipe between tabs: $name', ({ from, to, ...gesture }) => expect(swipeTarget(gesture, from, 5, 100)).toBe(to))
