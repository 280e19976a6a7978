/*
 * Checks the boxed and the animated text field from outside, by the props of the native input and
 * the calls that reach the screen. Most cases look the input up again after an event, since its
 * props change with each drawing. Where a value has to come back to the field, `renderWithState`
 * plays the screen that holds it.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { Platform, StyleSheet } from 'react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { renderWithState } from '@/mocks/renderWithState'
import AnimatedTextField from './AnimatedTextField'
import TextField from './TextField'

/**
 * A function and not a constant, so that an assertion reads the input as it is drawn now.
 */
const input = () => screen.getByTestId('field')

// This also puts back `Platform.OS`, which one test replaces; otherwise the tests after it would
// run as Android.
afterEach(() => {
  jest.restoreAllMocks()
})

// The two differ only when the screen takes the value away: the animated field reports an empty
// text, while `TextField` asks for `reportsEmptiedValue: false` and stays silent. Both report the
// second "chosen", although it equals the last text the simple field reported.
test.each([
  { name: 'the animated field', Field: AnimatedTextField, reported: ['typed', 'chosen', '', 'chosen'] },
  { name: 'the simple field', Field: TextField, reported: ['typed', 'chosen', 'chosen'] },
])('$name reports a typed text once, and what the screen sets', async ({ Field, reported }) => {
  const onValueChange = jest.fn()
  const set = await renderWithState<string | undefined>(undefined, (value, onChangeText) => (
    <Field testID="field" onValueChange={onValueChange} inputProps={{ textInputProps: { value, onChangeText } }} />
  ))

  // The typed text returns to the field as its new `value`, and that echo must not count as a
  // second report.
  await fireEvent.changeText(input(), 'typed')
  await set('chosen')
  await set(undefined)
  expect(input()).toHaveProp('value', '')
  await set('chosen')

  // Flattening joins the arguments of all calls in order, so a surplus argument would fail the
  // test just as a surplus call would.
  expect(onValueChange.mock.calls.flat()).toEqual(reported)
})

// The limit counts what is left once the blanks are gone: "123 456 789 0" keeps nine digits. The
// no-break space of a pasted number goes too. In the fourth case the 5 given for the input
// outweighs the field's own 34, so "12 34 56" ends as "12345". A name keeps its blanks, even the
// last one, which is there while the next word is still to come.
test.each([
  { name: 'an account number', props: { withoutBlanks: true }, text: 'PT50 0009\u00a08000', shown: 'PT5000098000' },
  { name: 'a reference', props: { keyboardType: 'numeric', maxLength: 9 }, text: '123 456 789 0', shown: '123456789' },
  {
    name: 'an e-mail address',
    props: { keyboardType: 'email-address' },
    text: 'ana@morv.example ',
    shown: 'ana@morv.example',
  },
  {
    name: 'a number of which the screen says the length',
    props: { withoutBlanks: true, maxLength: 34, inputProps: { textInputProps: { maxLength: 5 } } },
    text: '12 34 56',
    shown: '12345',
  },
  { name: 'a name', props: { maxLength: 9 }, text: 'Ana Reis ', shown: 'Ana Reis ' },
] as const)('$name is taken without the blanks that are no part of it', async ({ props, text, shown }) => {
  await renderWithState('', (value, setValue) => (
    <TextField testID="field" value={value} onValueChange={setValue} {...props} />
  ))
  // `fireEvent` does not apply the native `maxLength`, so the cut is made here. A limit of 9 on
  // the input itself would leave "123 456 7", and the field would show only seven digits.
  await fireEvent.changeText(input(), text.slice(0, input().props.maxLength))
  expect(input()).toHaveDisplayValue(shown)
})

test('the clear button shows on a filled, focused field, and empties the value before it reports', async () => {
  const events: string[] = []
  await renderInApp(
    <AnimatedTextField
      testID="field"
      resettable
      onValueChange={text => events.push(`value:${text}`)}
      inputProps={{ onClear: () => events.push('cleared'), textInputProps: { defaultValue: 'Ana' } }}
    />,
  )
  // The field is filled by its `defaultValue` but has no focus yet, and both are needed for the
  // button.
  expect(screen.queryByTestId('clearInput')).toBeNull()

  await fireEvent(input(), 'focus')
  await fireEvent.press(screen.getByTestId('clearInput'))

  // The order is the point: by the time `onClear` runs, the screen has already heard of the empty
  // value.
  expect(events).toEqual(['value:', 'cleared'])
  expect(screen.queryByTestId('clearInput')).toBeNull()
})

test('a secret starts hidden, and is not corrected even while the eye shows it', async () => {
  const inputProps = { visibilityToggle: true, textInputProps: { secureTextEntry: true } }
  await renderInApp(<TextField testID="field" label="Password" inputProps={inputProps} />)
  // The drawn label is hidden from screen readers, so this finds the input only if the input
  // carries the name itself.
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', true)

  await fireEvent.press(screen.getByRole('button', { name: 'Show' }))
  // Once `secureTextEntry` is off the keyboard sees ordinary text, so correction and spelling have
  // to be switched off separately.
  expect(input().props).toMatchObject({ secureTextEntry: false, autoCorrect: false, spellCheck: false })

  await fireEvent.press(screen.getByRole('button', { name: 'Hide' }))
  expect(input()).toHaveProp('secureTextEntry', true)
})

test("a filled field's name stands where Android's reader looks for it, and is not drawn there", async () => {
  // Replaced before the first drawing, because `SystemInput` reads the platform while it renders.
  jest.replaceProperty(Platform, 'OS', 'android')
  await renderWithState('', (value, setValue) => (
    <TextField testID="field" label="Payee" placeholder="Name" value={value} onValueChange={setValue} />
  ))
  expect(input()).toHaveProp('placeholder', 'Name')
  await fireEvent.changeText(input(), 'Ana')
  expect(input().props).toMatchObject({ placeholder: 'Payee', placeholderTextColor: 'transparent' })
  await fireEvent.changeText(input(), '')
  // With the text gone the real placeholder has to come back, or the empty field would show no
  // hint.
  expect(input()).toHaveProp('placeholder', 'Name')
})

test('a long label takes a second line, for which the field makes room', async () => {
  await renderInApp(<AnimatedTextField testID="field" label="Description on the source account" />)
  // The field draws its label in capitals and hides it from screen readers, hence the pattern and
  // the option.
  const label = screen.getByText(/^DESCRIPTION/, { includeHiddenElements: true })
  // Climbs from the label to the nearest ancestor whose style sets a `paddingTop`, which is the
  // space kept free for the label.
  const room = () => {
    let view = label.parent
    while (view && StyleSheet.flatten(view.props.style)?.paddingTop === undefined) view = view.parent
    return StyleSheet.flatten(view?.props.style).paddingTop
  }
  const usual = room()
  // Nothing is measured in a test, so the height of a label that has wrapped is reported by hand.
  if (label.parent) await fireEvent(label.parent, 'layout', { nativeEvent: { layout: { height: 100 } } })
  expect(label).toHaveProp('numberOfLines', 2)
  expect(room()).toBeGreaterThan(usual)
})
