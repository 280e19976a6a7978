import { act, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import Preloader from './Preloader'
import Scene from './Scene'

let reply: (ids: string[]) => void

function Cards() {
  const [ids, setIds] = useState(['left from the last visit'])
  reply = setIds
  return (
    <Preloader watch={ids} waitFor={(_, current, done) => done(current.length > 0)} empty={<Text>Nothing</Text>}>
      <Text>List</Text>
    </Preloader>
  )
}

const navigator = createStackNavigator({
  Cards: { screen: Scene(Cards), header: Preloader.header(<Text>Title</Text>) },
})
const shown = () => ['Title', 'List', 'Nothing'].filter(text => screen.queryByText(text))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  { name: 'data shows the screen and its header', first: ['a'], second: [], expected: ['Title', 'List'] },
  { name: 'no data shows the empty state alone', first: [], second: ['a'], expected: ['Nothing'] },
])('the first reply decides: $name', async ({ first, second, expected }) => {
  await renderInApp(<IndependentNavigator navigator={navigator} />)
  expect(shown()).toEqual([])
  await act(() => reply(first))
  await act(() => reply(second))
  expect(shown()).toEqual(expected)
})
