import { act, fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { renderInApp } from '@/mocks/renderInApp'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { useNavigation } from '@/navigation/hooks'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import Modal from '@/ui/layers/Modal'
import { presses } from '@/utils/presses'
import Touchable from './Touchable'

let counted: string[] = []

type AreaProps = { name: string; onPress?: () => void; debounced?: boolean }

function Area({ name, onPress, debounced = false }: AreaProps) {
  function press() {
    counted.push(name)
    onPress?.()
  }
  return <Touchable.Opacity debouncePress={debounced} testID={name} onPress={press} />
}

function Form() {
  const { navigate } = useNavigation()
  const [isOpen, setOpen] = useState(false)
  const [rows, setRows] = useState(['row 1', 'row 2'])
  const load = () => setTimeout(() => setRows([...rows, 'late row']), 50)
  return (
    <>
      <Area name="continue" onPress={() => navigate('SampleSummary')} />
      <Area name="load" onPress={load} debounced />
      {rows.map(row => (
        <Area key={row} name={row} />
      ))}
      <Area name="open" onPress={() => setOpen(true)} />
      <Modal modalVisible={isOpen} onModalClose={() => counted.push('backdrop')}>
        <Area name="choose" onPress={() => setOpen(false)} />
      </Modal>
    </>
  )
}

const Summary = () => <Area name="confirm" />

const navigator = createStackNavigator({ SampleForm: { screen: Form }, SampleSummary: { screen: Summary } })

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

// Each act comes 400 ms after the one before and at the same place, unless there is a pause, '…', or a way to go, '→'.
// While the application is busy, '⧗', time passes for it alone: the finger has long pressed again.
// biome-ignore format: a table, one case to a line
test.each([
  { name: 'a double tap does not reach the next screen', acts: ['continue', 'confirm'], count: ['continue'] },
  { name: 'nor does a third tap', acts: ['continue', 'confirm', 'confirm'], count: ['continue'] },
  { name: 'nor does one after a tap on the loader above', acts: ['continue', 'loader', 'confirm'], count: ['continue'] },
  { name: 'but the next one does, for a cover holds nobody off who goes on tapping', acts: ['continue', 'loader', 'confirm', 'confirm'], count: ['continue', 'confirm'] },
  { name: 'nor does one that a busy phone hears of late', acts: ['continue', '⧗', 'confirm'], count: ['continue'] },
  { name: 'a press after a pause does', acts: ['continue', 'confirm', '…', 'confirm'], count: ['continue', 'confirm'] },
  { name: 'so does a quick one elsewhere', acts: ['row 1', '→', 'row 2'], count: ['row 1', 'row 2'] },
  { name: "but not after an answer to the system's dialog, which may have been there", acts: ['answer', '→', 'row 1'], count: [] },
  { name: 'a double tap does not reach a panel', acts: ['open', 'choose'], count: ['open'] },
  { name: 'nor what lies beside it', acts: ['open', 'modalBackdrop', '…', 'modalBackdrop'], count: ['open', 'backdrop'] },
  { name: 'nor the screen under a panel that has gone', acts: ['open', '…', 'choose', 'row 1'], count: ['open', 'choose'] },
  { name: 'nor a row that has moved under the finger', acts: ['row 1', 'row 2'], count: ['row 1'] },
  { name: 'nor one that comes after the second half', acts: ['load', 'load', 'late row'], count: ['load'] },
  { name: 'one control takes quick presses', acts: ['row 1', 'row 1'], count: ['row 1', 'row 1'] },
])('$name', async ({ acts, count }) => {
  counted = []
  await renderInApp(<IndependentNavigator navigator={navigator} />)
  let pageY = 300
  let timestamp = 1_000_000
  for (const act of acts) {
    const event = { timeStamp: Date.now(), nativeEvent: { pageX: 100, pageY, timestamp } }
    // Rows stand 44 apart, and nobody hits the middle of each.
    if (act === '→') pageY += 30
    else if (act === 'answer') presses.note()
    else if (act === 'loader') presses.note(event)
    else if (act === 'modalBackdrop') await fireEvent(screen.getByTestId(act), 'responderRelease', event)
    else if (!'…⧗'.includes(act)) await fireEvent.press(screen.getByTestId(act), event)
    if (act !== '→') await wait(400)
    if (!'→⧗'.includes(act)) timestamp += 400
  }
  expect(counted).toEqual(count)
})

test('a press that tells nothing of itself counts', async () => {
  counted = []
  await renderInApp(<IndependentNavigator navigator={navigator} />)
  for (const row of ['row 1', 'row 2']) await fireEvent(screen.getByTestId(row), 'press')
  expect(counted).toEqual(['row 1', 'row 2'])
})
