/*
 * Runs `Preloader` and `useLoad` on a small stack of two screens, where the test decides when a
 * request is answered and with what. Each test opens the stack, gives one reply for each load, and
 * compares which of three texts can be seen. Leaving and coming back makes the first screen load
 * again, as do the retry link and an order whose outcome is unknown.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text, TextInput } from 'react-native'
import { errorResponse } from '@/mocks/cannedBank'
import { renderInApp } from '@/mocks/renderInApp'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { useNavigation } from '@/navigation/hooks'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import { useAppDispatch } from '@/reducers/hooks'
import Preloader from './Preloader'
import Scene from './Scene'
import { useLoad } from './useLoad'

/**
 * Keeps its text in its own state, so the text is lost as soon as `Preloader` unmounts its
 * children.
 */
function Amount() {
  const [amount, setAmount] = useState('')
  return <TextInput testID="amount" value={amount} onChangeText={setAmount} />
}

function Cards() {
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  // Not empty from the start, so that the first test can show that old data stays hidden until the
  // load has ended.
  const [ids, setIds] = useState(['left from the last visit'])
  const load = useLoad(async () => {
    const { value } = await dispatch<string[]>({ type: 'GET_IDS', request: { url: 'ids', method: 'GET' } })
    setIds(value)
  })
  leave = () => navigate('SampleOther')
  return (
    <Preloader load={load} empty={ids.length === 0 && <Text>Nothing</Text>}>
      <Text>List</Text>
      <Amount />
    </Preloader>
  )
}

function Other() {
  comeBack = useNavigation().goBack
  return null
}

/**
 * Set while the screens are drawn: `leave` can be called once `Cards` has been on show, `comeBack`
 * once `Other` has.
 */
let leave: () => void
let comeBack: () => void

const navigator = createStackNavigator({
  SampleCards: { screen: Scene(Cards) },
  SampleOther: { screen: Other },
})
const refused = errorResponse({ error: { code: 2351 } })
/**
 * During a wait the children are in the tree but inside `Inert`, and the query passes over them.
 * An empty list therefore means that only the cover is seen.
 */
const shown = () => ['List', 'Nothing', 'Try again'].filter(text => screen.queryByText(text))

async function open() {
  let answer: (reply: unknown) => void
  // Each request puts its own `resolve` into `answer`, so a reply goes to the latest one.
  const { store } = await renderInApp(<IndependentNavigator navigator={navigator} />, {
    replies: { 'GET ids': () => new Promise(resolve => (answer = resolve)) },
  })
  const reply = (body: unknown) =>
    act(async () => {
      // Lets a load that has just been started send its request; otherwise `answer` could be unset
      // or belong to the request before.
      await jest.advanceTimersByTimeAsync(0)
      answer(body)
      // Lets the reply pass through the store and the load before the test looks at the screen.
      await jest.advanceTimersByTimeAsync(0)
    })
  return { reply, store, alert: () => store.getState().errors.global.coreMessages }
}

test('the cover takes the touches until a new try has brought the data', async () => {
  const { reply, alert } = await open()
  expect(shown()).toEqual([])
  expect(screen.getByTestId('cover')).toHaveStyle({ pointerEvents: 'auto' })

  await reply(refused)
  expect(shown()).toEqual(['Try again'])
  expect(screen.getByTestId('back')).toBeOnTheScreen()
  // The page itself tells of a first failure, so there is no global message besides.
  expect(alert()).toBeUndefined()

  await fireEvent.press(screen.getByText('Try again'))
  await reply(['a'])
  expect(shown()).toEqual(['List'])
  expect(screen.getByTestId('cover')).toHaveStyle({ pointerEvents: 'none' })
})

// `first` answers the load on opening, `second` the one after coming back. In the last row `['a']`
// is followed by a refusal: the list stays, and only the global message tells that it is old.
test.each([
  { name: 'data gives way to emptiness', first: ['a'], second: [], expected: ['Nothing'] },
  { name: 'emptiness gives way to data', first: [], second: ['a'], expected: ['List'] },
  { name: 'a failure gives way to data', first: refused, second: ['a'], expected: ['List'] },
  { name: 'a failure is not emptiness', first: [], second: refused, expected: ['Try again'], told: true },
  { name: 'data that is out of date stays', first: ['a'], second: refused, expected: ['List'], told: true },
])('at the next showing, $name', async ({ first, second, expected, told }) => {
  const { reply, alert } = await open()
  await reply(first)
  await act(() => leave())
  await act(() => comeBack())
  await reply(second)
  expect(shown()).toEqual(expected)
  // Without `told` this expects undefined, which is what the store holds when there is no message.
  expect(alert()).toEqual(told && ['Error getting pending operations'])
})

test('after an order in doubt nothing is shown until it has loaded again, and what was typed stays', async () => {
  const { reply, store } = await open()
  await reply(['a'])
  await fireEvent.changeText(screen.getByTestId('amount'), '100')
  const lost = { type: 'TRANSFER_REJECTED', payload: { error: { unknownOutcome: true } }, meta: { status: {} } }
  // This action alone starts a new load: the next reply answers it, though nobody has left the
  // screen.
  await act(async () => void store.dispatch(lost))
  expect(shown()).toEqual([])
  await reply(refused)
  expect(shown()).toEqual(['Try again'])

  await fireEvent.press(screen.getByText('Try again'))
  await reply(['a'])
  expect(shown()).toEqual(['List'])
  // The field was hidden by the cover and then by the failure page, but stayed mounted all along;
  // a new one would be empty.
  expect(screen.getByTestId('amount')).toHaveDisplayValue('100')
})
