import { act, fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { AccessibilityInfo, Button, ScrollView, Text } from 'react-native'
import { renderInApp } from '@/mocks/renderInApp'
import Carousel, { type CarouselProps } from './Carousel'

const width = 100
const onIndexChange = jest.fn()
const scrollTo = jest.mocked(ScrollView.prototype.scrollTo)
const setReducedMotion: unknown = jest.mocked(AccessibilityInfo.addEventListener).mock.calls[0]?.[1]

function Pages(props: Partial<CarouselProps<string>>) {
  const [nextIndex, setNextIndex] = useState(props.nextIndex)
  return (
    <>
      <Button title="Last" onPress={() => setNextIndex(2)} />
      <Carousel
        testID="pages"
        data={['a', 'b', 'c']}
        renderItem={({ item }) => <Text>{item}</Text>}
        width={width}
        showButtons
        showPagination
        onIndexChange={onIndexChange}
        {...props}
        nextIndex={nextIndex}
      />
    </>
  )
}

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))
const reported = () => onIndexChange.mock.calls.flat()
/** The page is the chosen one, and the only one that a screen reader finds. */
function expectPage(page: number) {
  expect(screen.getByRole('tab', { name: `Page ${page} of 3` })).toBeSelected()
  expect(screen.getAllByText(/^[abc]$/)).toEqual([screen.getByText('abc'.charAt(page - 1))])
}
const scroll = (x: number) => fireEvent.scroll(screen.getByTestId('pages'), { nativeEvent: { contentOffset: { x } } })

beforeEach(() => {
  jest.clearAllMocks()
})

test('buttons and indicator move it, and report each page once', async () => {
  await renderInApp(<Pages nextIndex={-1} />)
  expect(screen.getByTestId('previous')).toBeDisabled()

  await fireEvent.press(screen.getByTestId('next'))
  await scroll(width)
  await wait(500)
  await fireEvent.press(screen.getByTestId('page2'))

  expect(reported()).toEqual([1, 2])
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 2 * width, animated: true })
  expect(screen.getByTestId('next')).toBeDisabled()
})

test('a row that is slow to set off is not taken to have come back', async () => {
  await renderInApp(<Pages />)
  await scroll(0)
  await fireEvent.press(screen.getByTestId('next'))
  await wait(500)
  expect(reported()).toEqual([1])

  await scroll(width / 2)
  await scroll(0)
  await wait(500)
  expect(reported()).toEqual([1, 0])
})

test('a row that has gone chooses nothing, though a browser then reports a scroll to its start', async () => {
  const { unmount } = await renderInApp(<Pages nextIndex={2} />)
  const { onScroll } = screen.getByTestId('pages').props
  await unmount()
  onScroll({ nativeEvent: { contentOffset: { x: 0 } } })
  await wait(500)
  expect(reported()).toEqual([])
})

test('a swipe reports only the page on which it is let go', async () => {
  await renderInApp(<Pages />)
  await fireEvent(screen.getByTestId('pages'), 'scrollBeginDrag')
  await scroll(width)
  await wait(500)
  await scroll(2 * width)
  await fireEvent(screen.getByTestId('pages'), 'scrollEndDrag')
  await wait(500)
  expect(reported()).toEqual([2])
  expectPage(3)
})

test('it follows the caller without reporting back', async () => {
  await renderInApp(<Pages nextIndex={0} />)
  await fireEvent.press(screen.getByText('Last'))
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 2 * width, animated: true })
  await scroll(2 * width)
  await wait(500)
  expectPage(3)
  expect(reported()).toEqual([])
})

test('a loop leads from the first page back to the last', async () => {
  await renderInApp(<Pages loop />)
  expectPage(1)
  await scroll(0)
  await wait(500)
  expect(reported()).toEqual([2])
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 3 * width, animated: false })
})

test('a single page has neither buttons nor indicator, and does not play', async () => {
  await renderInApp(<Pages data={['a']} loop autoplay />)
  await wait(20_000)
  expect([screen.queryByTestId('next'), screen.queryByRole('tab')]).toEqual([null, null])
  expect(scrollTo).not.toHaveBeenCalled()
})

test('autoplay goes round after its delay, but not while touched or when less motion is wanted', async () => {
  await renderInApp(<Pages loop autoplay />)
  await wait(5999)
  expect(reported()).toEqual([])
  for (const ms of [1, 4000, 4000]) await wait(ms)
  expect(reported()).toEqual([1, 2, 0])

  await fireEvent(screen.getByTestId('pages'), 'touchStart')
  await wait(20_000)
  await fireEvent(screen.getByTestId('pages'), 'touchEnd')
  await wait(4000)
  expect(reported()).toEqual([1, 2, 0, 1])

  if (typeof setReducedMotion !== 'function') throw new Error('Nobody listens to the setting')
  await act(() => setReducedMotion(true))
  await wait(20_000)
  expectPage(2)
  await act(() => setReducedMotion(false))
})
