/*
 * Checks the controls that offer a choice: what they report, what they show as chosen and how a
 * screen reader finds them. A control is either drawn with fixed props, which shows whether it
 * keeps a state of its own, or inside `renderWithState`, where the screen can change the value
 * too. Time is moved by hand through `wait`, so the tests rely on Jest's fake timers.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { renderWithState } from '@/mocks/renderWithState'
import GridLayout from '@/ui/base/GridLayout'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import PillChoice from '@/ui/buttons/PillChoice'
import PillToggle from '@/ui/buttons/PillToggle'
import CheckBox from './CheckBox'
import FormGroup from './FormGroup'
import OptionSwitch from './OptionSwitch'
import Picker from './Picker'
import Radio from './Radio'
import RadioList from './RadioList'
import Switch from './Switch'

const press = (text: string) => fireEvent.press(screen.getByText(text))
/**
 * Moves the clock inside `act`, so that updates set off by timers are drawn before the next
 * assertion.
 */
const wait = () => act(async () => jest.advanceTimersByTime(1000))

// biome-ignore format: a table, one case to a line
test.each<{ name: string; draw: (report: () => void) => ReactElement; heard: unknown[][] }>([
  { name: 'a switch', draw: report => <Switch testID="s" label="It" active onChange={report} />, heard: [[false], [false]] },
  { name: 'a disabled switch', draw: report => <Switch testID="s" label="It" disabled onChange={report} />, heard: [] },
  { name: 'an option switch', draw: report => <OptionSwitch leftLabel="Other" rightLabel="It" onChange={report} />, heard: [[true], [true]] },
  { name: 'a check box', draw: report => <CheckBox label="It" onPress={report} />, heard: [[true], [false]] },
  { name: 'a disabled check box', draw: report => <CheckBox label="It" disabled onPress={report} />, heard: [] },
  { name: 'an active radio', draw: report => <Radio label="It" active onPress={report} />, heard: [] },
  { name: 'a pill toggle', draw: report => <PillToggle label="It" onToggle={report} />, heard: [[true], [false]] },
])('two presses on the label of $name', async ({ draw, heard }) => {
  // The props stay as they are between the presses. The switch therefore reports false twice, as
  // `active` remains true, while the check box and the pill toggle keep their own state and report
  // true, then false. The option switch reports the side that was pressed, so the same label gives
  // true both times. Disabled controls and a radio that is already chosen report nothing.
  const report = jest.fn()
  await renderInApp(draw(report))
  await press('It')
  // Sets the presses a second apart, so that the second counts as a press of its own and not as a
  // double tap.
  await wait()
  await press('It')
  expect(report.mock.calls).toEqual(heard)
})

test('a group of choices has the name of its question', async () => {
  const choice = { selectedIndex: 0, onChange: () => {} }
  await renderInApp(
    <FormGroup label="Frequency">
      <PillChoice options={[{ label: 'Weekly' }]} {...choice} />
      <RadioList data={[1]} renderItem={() => <Text>Monday</Text>} {...choice} aria-label="Day" />
    </FormGroup>,
  )
  // The pills have no name and take the label of the group around them; the radio list keeps its
  // own `aria-label`.
  expect(screen.getByLabelText('Frequency')).toHaveTextContent('Weekly')
  expect(screen.getByLabelText('Day')).toHaveTextContent('Monday')
})

test('a radio list follows both the customer and the screen, and reports only the customer', async () => {
  const onChange = jest.fn()
  // An index of -1 stands for no choice, so no row is checked at first.
  const select = await renderWithState<number>(-1, index => (
    <RadioList
      data={[10, 20, 30]}
      selectedIndex={index}
      onChange={onChange}
      renderItem={(item, selected, onPress) => <Radio label={`Row ${item}`} active={selected} onPress={onPress} />}
    />
  ))
  expect(screen.queryByRole('radio', { checked: true })).toBeNull()

  // `onChange` is a bare mock and the screen's index stays at -1, so the row can be checked only
  // because the list remembers the press itself.
  await press('Row 20')
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Row 20')
  // A new index from the screen replaces the customer's choice. It is missing from the calls
  // below, where the only entry is the pressed item with its index.
  await select(2)
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Row 30')
  expect(onChange.mock.calls).toEqual([[20, 1]])
})

test('a picker finds a stored record, reports a new choice, and closes with that choice in place', async () => {
  // The stored `{ id: 0 }` is a different object from the one in this list, so the picker has to
  // compare the contents and not the identity.
  const data = ['Luanda', 'Huambo'].map((label, id) => ({ label, value: { id } }))
  const events: unknown[] = []
  await renderWithState({ id: 0 }, (value, setValue) => (
    <Picker
      data={data}
      value={value}
      placeholder={{ label: 'None', value: { id: -1 } }}
      onValueChange={(chosen, index) => {
        events.push(index)
        setValue(chosen)
      }}
      onClose={() => events.push(value)}
    >
      <Button.SelectLink>Choose</Button.SelectLink>
    </Picker>
  ))

  // The link inside must not be announced as a button of its own; the picker around it is the one
  // control, a combobox.
  expect(screen.queryByRole('button')).toBeNull()
  await fireEvent.press(screen.getByRole('combobox'))
  await wait()
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Luanda')
  await press('Huambo')
  await wait()

  // `onClose` pushes the `value` of the drawing it was made in. `{ id: 1 }` shows that the close
  // came after the screen had been drawn with the new choice, and that the handler called was the
  // latest one.
  expect(events).toEqual([1, { id: 1 }])
  expect(screen.queryByRole('radio')).toBeNull()
})

test('a grid draws no divider after the last cell of a row', async () => {
  const cells = [...'1234567']
  await renderInApp(<GridLayout data={cells} renderItem={cell => <Text>{cell}</Text>} />)
  // Seven cells fall into rows of three: 3 and 6 end a row and have no divider. The 7 keeps its
  // divider, since it is the last cell of the data but not of a full row.
  const divided = cells.filter(cell => StyleSheet.flatten(screen.getByText(cell).parent?.props.style)?.borderRightWidth)
  expect(divided.join('')).toBe('12457')
})
