import { act, fireEvent, screen } from '@testing-library/react-native'
import { renderWithState } from '@/mocks/renderWithState'
import SearchField from './SearchField'

const input = () => screen.getByTestId('search')
const type = (text: string) => fireEvent.changeText(input(), text)
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time))

async function showSearch(first = '') {
  const events: string[] = []
  const setValue = await renderWithState<string>(first, value => (
    <SearchField
      placeholder="Search"
      cancelButtonText="Cancel"
      onCancel={() => events.push('cancelled')}
      inputProps={{ textInputProps: { value, onChangeText: text => events.push(text) } }}
    />
  ))
  return { events, setValue }
}

test('reports the last text after a quiet second, or on Enter, and once', async () => {
  const { events } = await showSearch()
  await type('a')
  await wait(900)
  await type('ab')
  await wait(999)
  expect(events).toEqual([])
  await wait(1)

  await type('abc')
  await fireEvent(input(), 'submitEditing')
  expect(events).toEqual(['ab', 'abc'])
  await wait(2000)
  expect(events).toEqual(['ab', 'abc'])
})

test.each([
  { name: 'deleting the text', end: () => type(''), heard: [''] },
  { name: 'cancelling', end: () => fireEvent.press(screen.getByTestId('cancelSearch')), heard: ['', 'cancelled'] },
  { name: 'leaving the screen', end: () => screen.unmount(), heard: [] },
])('$name drops the pending report', async ({ end, heard }) => {
  const { events } = await showSearch('water')
  await type('ab')
  await end()
  expect(events).toEqual(heard)
  await wait(2000)
  expect(events).toEqual(heard)
})

test('takes a value of the screen as if typed, but its own late echo does not undo the typing', async () => {
  const { events, setValue } = await showSearch()
  await setValue('water')
  await wait(1000)
  await type('water b')
  await wait(1000)
  await type('water bill')
  await setValue('water b')

  expect(input()).toHaveProp('value', 'water bill')
  expect(events).toEqual(['water', 'water b'])
})
