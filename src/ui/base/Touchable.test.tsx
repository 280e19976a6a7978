import { act, fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { renderInApp } from '@/mocks/renderInApp'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { useNavigation } from '@/navigation/hooks'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import Input from '@/ui/form/Input'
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

function Summary() {
  const { goBack } = useNavigation()
  return (
    <>
      <Area name="confirm" />
      <Area name="back" onPress={goBack} />
      <Input testID="note" />
    </>
  )
}

const navigator = createStackNavigator({ SampleForm: { screen: Form }, SampleSummary: { screen: Summary } })

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

// Each act comes 400 ms after the one before, unless there is a pause: '…'.
// biome-ignore format: a table, one case to a line
test.each([
  { name: 'a double tap does not reach the next screen', acts: ['continue', 'confirm'], count: ['continue'] },
  { name: 'nor does a third tap', acts: ['continue', 'confirm', 'confirm'], count: ['continue'] },
  { name: 'nor does one after a tap on the loader above', acts: ['continue', 'loader', 'confirm'], count: ['continue'] },
  { name: 'a press after a pause does', acts: ['continue', 'confirm', '…', 'confirm'], count: ['continue', 'confirm'] },
  { name: 'so does one by a customer who has typed there', acts: ['continue', 'note', 'confirm'], count: ['continue', 'confirm'] },
  { name: 'a screen shown again is new', acts: ['continue', '…', 'back', 'row 1'], count: ['continue', 'back'] },
  { name: 'a panel is new', acts: ['open', 'choose'], count: ['open'] },
  { name: 'and so is what lies beside it', acts: ['open', 'modalBackdrop', '…', 'modalBackdrop'], count: ['open', 'backdrop'] },
  { name: 'the screen under a panel that has gone is new', acts: ['open', '…', 'choose', 'row 1'], count: ['open', 'choose'] },
  { name: 'a row that has just been loaded is new', acts: ['load', 'late row'], count: ['load'] },
  { name: 'also when the second half still hit the same button', acts: ['load', 'load', 'late row'], count: ['load'] },
  { name: 'what was there before takes quick presses', acts: ['load', 'row 1', 'row 2', 'row 2'], count: ['load', 'row 1', 'row 2', 'row 2'] },
])('$name', async ({ acts, count }) => {
  counted = []
  await renderInApp(<IndependentNavigator navigator={navigator} />)
  for (const name of acts) {
    if (name === 'note') await fireEvent.changeText(screen.getByTestId(name), 'Rent')
    else if (name === 'loader') presses.swallow({ timeStamp: Date.now() })
    else if (name === 'modalBackdrop') await fireEvent(screen.getByTestId(name), 'responderRelease', {})
    else if (name !== '…') await fireEvent.press(screen.getByTestId(name))
    await wait(400)
  }
  expect(counted).toEqual(count)
})
