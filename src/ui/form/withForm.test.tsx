import { act, fireEvent, screen } from '@testing-library/react-native'
import { type ReactNode, useState } from 'react'
import { AccessibilityInfo, TextInput } from 'react-native'
import { object, string } from 'yup'
import { renderInApp } from '@/mocks/renderInApp'
import Button from '@/ui/buttons/Button'
import InputField from './InputField'
import ScrollView from './ScrollView'
import { type FormProps, withForm } from './withForm'

type Values = Record<string, string>
type View = (form: FormProps<Values>) => ReactNode

const twoFields: View = () =>
  ['user', 'password'].map(name => <InputField key={name} name={name} submitOnDone={name === 'password'} />)

async function showForm(View = twoFields, answer: () => unknown = () => {}) {
  const sent: Values[] = []
  let latest: FormProps<Values>
  const Form = withForm<object, Values>({
    mapPropsToValues: () => ({ user: '', password: '' }),
    validationSchema: object({ user: string().required('Required') }),
    handleSubmit(values) {
      sent.push(values)
      return answer()
    },
  })(form => {
    latest = form
    return <View {...form} />
  })
  await renderInApp(<Form />)
  return { sent, form: () => latest }
}

const type = (testID: string, text: string) => fireEvent.changeText(screen.getByTestId(testID), text)
const pressEnter = (testID: string) => fireEvent(screen.getByTestId(testID), 'submitEditing')
/** As long as no double tap takes. */
const pause = () => act(() => jest.advanceTimersByTime(500))

test('typing in one field of twenty redraws that field only, and the others still reach their latest handlers', async () => {
  const fields = Array.from({ length: 20 }, (_, index) => ({ name: `field${index}`, draw: jest.fn(() => null) }))
  const heard: unknown[] = []
  await showForm(({ values }) =>
    fields.map(({ name, draw }) => (
      <InputField
        key={name}
        name={name}
        testID={name}
        style={{ margin: 1 }}
        onValueChange={() => {}}
        inputProps={{
          renderInline: draw,
          textInputProps: { value: values[name] ?? '', onEndEditing: () => heard.push(values.field7) },
        }}
      />
    )),
  )
  for (const { draw } of fields) draw.mockClear()

  await type('field7', 'a')
  await type('field7', 'ab')

  expect(fields.filter(({ draw }) => draw.mock.calls.length > 0).map(({ name }) => name)).toEqual(['field7'])
  await fireEvent(screen.getByTestId('field3'), 'endEditing')
  expect(heard).toEqual(['ab'])
})

test("a rule's message shows from the first attempt on and is announced after each, and the status beats it at any time", async () => {
  const { form, sent } = await showForm()
  await type('password', 'x')
  expect(screen.queryByText('Required')).toBeNull()

  await act(async () => form().handleSubmit())
  expect(screen.getByText('Required')).toBeOnTheScreen()
  await act(async () => jest.advanceTimersByTime(1000))
  expect(AccessibilityInfo.announceForAccessibilityWithOptions).toHaveBeenCalledWith('Required', { queue: true })
  expect(sent).toEqual([])

  await act(async () => form().handleSubmit())
  await act(async () => jest.advanceTimersByTime(1000))
  expect(AccessibilityInfo.announceForAccessibilityWithOptions).toHaveBeenCalledTimes(2)

  await act(async () => form().setStatus({ user: 'Blocked' }))
  expect(screen.getByText('Blocked')).toBeOnTheScreen()
  expect(screen.queryByText('Required')).toBeNull()
})

test("a field's own rule holds the form back only while the field is there", async () => {
  const { sent, form } = await showForm(({ values }) =>
    values.user === 'ana' ? <InputField name="password" testID="password" validate={() => 'Too short'} /> : null,
  )
  for (const user of ['ana', 'rui']) {
    await act(async () => form().setFieldValue('user', user))
    await act(async () => form().handleSubmit())
  }
  expect(sent).toEqual([{ user: 'rui', password: '' }])
})

test('a submission includes the value set just before it, runs once, and frees the form when it fails', async () => {
  let refuse = (_: unknown) => {}
  const { form, sent } = await showForm(twoFields, () => new Promise((_, reject) => (refuse = reject)))

  await act(async () => {
    form().setFieldValue('user', 'ana')
    form().handleSubmit()
  })
  await pressEnter('password')
  expect(sent).toEqual([{ user: 'ana', password: '' }])
  expect(form().isSubmitting).toBe(true)

  await act(async () => refuse({ error: { code: 2301 } }))
  expect(form().isSubmitting).toBe(false)
  await pressEnter('password')
  expect(sent).toHaveLength(2)
})

test('a form of which a rule throws tells its developer, and can be sent again', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation(() => {})
  const fault = new TypeError('no such limit')
  const rule = jest.fn()
  const { sent, form } = await showForm(() => <InputField name="user" testID="user" validate={rule} />)
  await type('user', 'ana')
  rule.mockImplementationOnce(() => {
    throw fault
  })
  await act(async () => form().handleSubmit())
  expect(report).toHaveBeenCalledWith(fault)
  expect(form().isSubmitting).toBe(false)
  await act(async () => form().handleSubmit())
  expect(sent).toHaveLength(1)
})

test('Enter leads on to the next editable field, and where it submits does no more than the submit button would', async () => {
  const { sent } = await showForm(({ handleSubmit }) => {
    const [accepted, setAccepted] = useState(false)
    return (
      <ScrollView onSubmit={handleSubmit} disableSubmit={!accepted}>
        <InputField name="user" testID="user" />
        <InputField name="fixed" testID="fixed" disabled />
        <InputField name="password" submitOnDone />
        <Button testID="accept" onPress={() => setAccepted(true)} />
      </ScrollView>
    )
  })
  await type('user', 'ana')

  await pressEnter('user')
  expect(jest.mocked(TextInput.prototype.focus).mock.contexts.at(-1).props.testID).toBe('password')
  await pressEnter('password')
  expect(sent).toEqual([])

  await pause()
  await fireEvent.press(screen.getByTestId('accept'))
  await pause()
  await pressEnter('password')
  expect(sent).toHaveLength(1)
})

test('Enter in the last field sends nothing unless that field asks for it', async () => {
  const { sent } = await showForm(({ handleSubmit }) => (
    <ScrollView onSubmit={handleSubmit}>
      <InputField name="user" />
    </ScrollView>
  ))
  await type('user', 'ana')
  await pressEnter('user')
  expect(sent).toEqual([])
})

test.each([
  { name: "the form's value", given: {}, shown: 'ana' },
  { name: "the caller's value", given: { value: 'rui' }, shown: 'rui' },
  { name: "the text input's value", given: { inputProps: { textInputProps: { value: 'eva' } } }, shown: 'eva' },
])('a field shows $name, and that is what is sent', async ({ given, shown }) => {
  const { sent, form } = await showForm(() => <InputField name="user" {...given} />)
  await act(async () => form().setFieldValue('user', 'ana'))
  expect(screen.getByTestId('user')).toHaveDisplayValue(shown)
  await act(async () => form().handleSubmit())
  expect(sent).toEqual([{ user: shown, password: '' }])
})
