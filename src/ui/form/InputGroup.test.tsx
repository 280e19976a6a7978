import { act, fireEvent, screen } from '@testing-library/react-native'
import { type FocusEvent, TextInput, type TextInputProps } from 'react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { renderWithState } from '@/mocks/renderWithState'
import CodeBox from './CodeBox'
import FormPin from './FormPin'
import InputGroup, { type InputGroupProps } from './InputGroup'

const box = (index: number) => screen.getByTestId(`inputPin${index}`)
const type = (index: number, text: string) => fireEvent.changeText(box(index), text)
const shown = () => [0, 1, 2, 3].map(index => box(index).props.value || '_').join('')
const focus = jest.mocked(TextInput.prototype.focus)
const focused = () => focus.mock.contexts.at(-1)?.props.testID

type Outside = Pick<InputGroupProps<unknown>, 'values' | 'errorMessage'>

const showGroup = (onSubmit: (characters: string[]) => unknown, first: Outside = {}) =>
  renderWithState(first, (outside, setOutside) => (
    <InputGroup
      title="PIN"
      {...outside}
      data={[0, 1, 2, 3]}
      onSubmit={onSubmit}
      resetErrors={() => setOutside({ ...outside, errorMessage: '' })}
      renderItem={(boxes, index) => <CodeBox boxes={boxes} index={index} testID={`inputPin${index}`} />}
    />
  ))

beforeEach(() => focus.mockClear())

// biome-ignore format: a table, one case to a line
test.each<{ name: string; changes: [number, string][]; boxes: string; sent: string[] }>([
  { name: 'a digit in each box', changes: [[0, '1'], [1, '2'], [2, '3'], [3, '4']], boxes: '1234', sent: ['1234'] },
  { name: 'a gap holds the PIN back', changes: [[1, '234']], boxes: '_234', sent: [] },
  { name: 'a pasted text gives its first digits', changes: [[0, 'PIN 12 34 56']], boxes: '1234', sent: ['1234'] },
  { name: 'a code pasted after its first digit', changes: [[0, '1'], [1, '1234']], boxes: '1234', sent: ['1234'] },
  { name: 'a code pasted beside the last of four digits', changes: [[0, '1234'], [3, '45678']], boxes: '5678', sent: ['1234', '5678'] },
  { name: 'a letter replaces no digit', changes: [[0, '1'], [0, 'x']], boxes: '1___', sent: [] },
  { name: 'keys that outrun the focus', changes: [[0, '1'], [0, '12'], [0, '123'], [3, '4']], boxes: '1234', sent: ['1234'] },
  { name: 'a fifth digit sends nothing again', changes: [[0, '1234'], [3, '45']], boxes: '1234', sent: ['1234'] },
  { name: 'a corrected PIN is sent anew', changes: [[0, '1234'], [3, ''], [3, '9']], boxes: '1239', sent: ['1234', '1239'] },
])('$name', async ({ changes, boxes, sent }) => {
  const onFill = jest.fn()
  await renderInApp(<FormPin title="PIN" count={4} onFill={onFill} />)
  for (const [index, text] of changes) await type(index, text)
  expect(shown()).toBe(boxes)
  expect(onFill.mock.calls.flat()).toEqual(sent)
})

test('boxes without a title have their places for names', async () => {
  await renderInApp(<FormPin count={4} onFill={jest.fn()} />)
  expect(screen.getByLabelText(/^Character 1/)).toBe(box(0))
})

test('the focus moves on with a character, and back with Backspace only from an empty box', async () => {
  const backspace = (index: number) => fireEvent(box(index), 'keyPress', { nativeEvent: { key: 'Backspace' } })
  await showGroup(jest.fn())

  await type(0, '12')
  await backspace(1)
  expect(focused()).toBe('inputPin2')
  await backspace(2)
  expect(focused()).toBe('inputPin1')
  expect(shown()).toBe('12__')
})

test('nothing is taken while a submission is under way, and its failure empties the boxes', async () => {
  let refuse = (_: unknown) => {}
  const onSubmit = jest.fn(() => new Promise((_, reject) => (refuse = reject)))
  const give = await showGroup(onSubmit)

  await type(0, '1234')
  await type(3, '9')
  await give({ values: '5678' })
  expect(shown()).toBe('1234')
  expect(onSubmit).toHaveBeenCalledTimes(1)

  await act(async () => refuse({ error: { code: 2346 } }))
  expect(shown()).toBe('____')
})

test('a code from outside fills the boxes when it changes, and is not forced back after an error or an edit', async () => {
  const onSubmit = jest.fn()
  const give = await showGroup(onSubmit, { values: '123456' })
  expect(onSubmit.mock.calls).toEqual([[['1', '2', '3', '4']]])

  await give({ values: '123456', errorMessage: 'Wrong code' })
  expect(shown()).toBe('____')
  expect(focused()).toBe('inputPin0')

  await type(0, '9')
  expect(shown()).toBe('9___')
  expect(screen.queryByText('Wrong code')).toBeNull()

  await give({ values: '5678' })
  expect(onSubmit).toHaveBeenCalledTimes(2)
  expect(onSubmit).toHaveBeenLastCalledWith(['5', '6', '7', '8'])
})

test.each(['19', '91'])('a corrected box that reads %s takes the new digit and spills nothing', async text => {
  await renderInApp(<FormPin title="PIN" count={4} onFill={jest.fn()} />)
  await type(0, '1')
  await type(1, '1')
  await fireEvent(box(1), 'focus')
  await type(1, text)
  expect(shown()).toBe('19__')
})

test('digits typed over the same ones lead on, and Backspace empties a box that was pressed', async () => {
  const onFill = jest.fn()
  await renderInApp(<FormPin title="PIN" count={4} onFill={onFill} />)
  // A key replaces the selected text, and where that changes nothing, nobody is told.
  const overwrite = (index: number, digit: string) => box(index).props.value !== digit && type(index, digit)
  const press = (index: number) => fireEvent(box(index), 'focus')

  await type(0, '12')
  await press(0)
  await overwrite(0, '1')
  expect(focused()).toBe('inputPin1')
  await press(1)
  await fireEvent(box(1), 'keyPress', { nativeEvent: { key: 'Backspace' } })
  await press(2)
  expect(shown()).toBe('1___')
})

test('a browser, which tells of a moved focus at once, takes the same digits behind a corrected one too', async () => {
  await renderInApp(<FormPin title="PIN" count={4} onFill={jest.fn()} />)
  await type(0, '123')
  await fireEvent(box(0), 'focus')
  focus.mockImplementationOnce(function (this: { props: TextInputProps }) {
    this.props.onFocus?.({} as FocusEvent)
  })
  await type(0, '9')
  expect(shown()).toBe('9_3_')
  await type(1, '2')
  expect(shown()).toBe('923_')
})
