import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { lazy } from './lazy'

function chart(failures = 0) {
  let attempts = 0
  return lazy(
    async () => {
      if (++attempts <= failures) throw new Error('The script did not come')
      return { default: ({ title }: { title: string }) => <Text>{title}</Text> }
    },
    { Loading: () => <Text>loading</Text>, Failed: () => <Text>failed</Text> },
  )
}
const shown = () => screen.getByText(/./).children[0]
const waitOut = () => act(() => jest.runOnlyPendingTimersAsync())

test('it is drawn as soon as its code is there, with no timer in between', async () => {
  const Chart = chart()
  await render(<Chart title="chart" />)
  expect(shown()).toBe('chart')
})

test('once it is preloaded, the first drawing is the real one', async () => {
  const Loading = jest.fn(() => null)
  const Chart = lazy(async () => ({ default: () => <Text>chart</Text> }), { Loading })
  await act(async () => Chart.preload())
  await render(<Chart />)
  expect(Loading).not.toHaveBeenCalled()
})

test.each([
  { failures: 1, first: 'chart' },
  { failures: 2, first: 'failed' },
])('after $failures failed downloads it shows "$first", and the next showing works', async ({ failures, first }) => {
  const Chart = chart(failures)
  await render(<Chart title="chart" />)
  expect(shown()).toBe('loading')
  await waitOut()
  expect(shown()).toBe(first)

  await screen.rerender(<Chart key="next" title="chart" />)
  expect(shown()).toBe('chart')
})
