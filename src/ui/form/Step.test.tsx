import { act, fireEvent, screen } from '@testing-library/react-native'
import { type ReactNode, useState } from 'react'
import { object, string } from 'yup'
import { renderInApp } from '@/mocks/renderInApp'
import { press } from '@/mocks/renderScreens'
import { renderWithState } from '@/mocks/renderWithState'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { useAnyParams, useNavigation } from '@/navigation/hooks'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import Button from '@/ui/buttons/Button'
import ProgressHeader from '@/ui/screen/ProgressHeader'
import InputAccountSelection from './InputAccountSelection'
import InputAmountField from './InputAmountField'
import InputField from './InputField'
import Optional from './Optional'
import Step from './Step'
import StepForm from './StepForm'

const field = (testID: string) => screen.getByTestId(testID)
const type = (testID: string, text: string) => fireEvent.changeText(field(testID), text)

describe('going back and forth', () => {
  function Menu() {
    const { navigate } = useNavigation()
    return <Button testID="start" onPress={() => navigate('SampleOne')} />
  }

  function One() {
    const { navigate } = useNavigation()
    const [saved, reuse] = useState({})
    return (
      <Step
        title="Pay"
        step={1}
        maxSteps={2}
        initialValues={{ payee: '', entity: '', amount: '' }}
        operation={[saved]}
        onSubmit={values => navigate('SampleTwo', values)}
      >
        <Button testID="reuse" onPress={() => reuse({})} />
        <InputField name="payee" />
        <InputField name="entity" />
        <InputAmountField name="amount" />
      </Step>
    )
  }

  function Two() {
    const { payee, entity } = useAnyParams<{ payee: string; entity: string }>()
    return (
      <Step
        title="Pay"
        step={2}
        maxSteps={2}
        initialValues={{ note: '', email: `${payee}@` }}
        basedOn={entity}
        onSubmit={() => {}}
      >
        <InputField name="note" />
        <InputField name="email" />
      </Step>
    )
  }

  async function start() {
    const routes = { SampleMenu: { screen: Menu }, SampleOne: { screen: One }, SampleTwo: { screen: Two } }
    await renderInApp(<IndependentNavigator navigator={createStackNavigator(routes)} />)
    await press('start')
  }

  async function startAgain() {
    await press('back')
    await press('start')
  }

  test.each([
    { name: 'keeps what was typed', between: () => {}, shown: ['rent', 'typed'] },
    { name: 'renews what a changed answer gave', between: () => type('payee', 'rui'), shown: ['rent', 'rui@'] },
    { name: 'forgets a step whose basis changed', between: () => type('entity', '7'), shown: ['', '@'] },
    { name: 'forgets what was typed for another operation', between: () => press('reuse'), shown: ['', '@'] },
    { name: 'starts empty once the wizard was left', between: startAgain, shown: ['', '@'] },
  ])('$name', async ({ between, shown }) => {
    await start()
    await press('submit')
    await type('note', 'rent')
    await type('email', 'typed')
    await press('back')
    await between()
    await press('submit')
    expect([field('note').props.value, field('email').props.value]).toEqual(shown)
  })

  test('leaves the amount, which the next digit replaces', async () => {
    await start()
    await type('amount', '6240')
    await press('submit')
    await press('back')
    expect(field('amount')).toHaveDisplayValue('62.40')
    await type('amount', '62.407')
    expect(field('amount')).toHaveDisplayValue('0.07')
  })
})

async function showStep(initialValues: Record<string, unknown>, fields: ReactNode) {
  const sent: unknown[] = []
  const schema = object({ email: string().email('No address') })
  await renderInApp(
    <StepForm initialValues={initialValues} validationSchema={schema} onSubmit={values => sent.push(values)}>
      {fields}
    </StepForm>,
  )
  return sent
}

test('an optional section is validated only while open, and closing empties it', async () => {
  const sent = await showStep(
    { optional: false, email: 'wrong' },
    <Optional name="optional" label="More">
      <InputField name="email" />
    </Optional>,
  )
  await press('submit')
  await press('optional')
  await press('submit')
  expect(screen.getByText('No address')).toBeOnTheScreen()
  await press('optional')
  await press('submit')
  expect(sent).toEqual([
    { optional: false, email: 'wrong' },
    { optional: false, email: '' },
  ])
})

test('a section that the screen opens is open in the form too, until the customer closes it', async () => {
  const sent = await showStep(
    { optional: false, email: 'ana@example.com' },
    <Optional name="optional" label="More" openOnMount>
      <InputField name="email" />
    </Optional>,
  )
  await press('submit')
  await press('optional')
  await press('submit')
  expect(sent).toEqual([
    { optional: true, email: 'ana@example.com' },
    { optional: false, email: '' },
  ])
})

test('a typed digit redraws neither the page nor another field, and the done key submits where asked', async () => {
  const drawn = jest.fn(() => null)
  const sent = await showStep(
    { amount: 0, email: '' },
    <>
      <InputField name="email" inputProps={{ renderInline: drawn }} />
      <InputAmountField name="amount" submitOnDone />
    </>,
  )
  const button = field('submit').props
  drawn.mockClear()
  await type('amount', '125')
  expect(drawn).not.toHaveBeenCalled()
  expect(field('submit').props).toBe(button)

  await fireEvent(field('amount'), 'submitEditing')
  expect(sent).toEqual([{ amount: '1.25', email: '' }])
})

test('an amount that the screen sets is in the form, until it is typed over', async () => {
  const sent = await showStep({ amount: '' }, <InputAmountField name="amount" value={12.5} />)
  await press('submit')
  await type('amount', '12.507')
  await press('submit')
  expect(sent).toEqual([{ amount: '12.50' }, { amount: '0.07' }])
})

test('an account is chosen from the focused and empty field', async () => {
  const sent = await showStep(
    { to: '' },
    <InputAccountSelection name="to" buttonLabel="Mine" onPress={choose => choose('0001')} />,
  )
  expect(screen.queryByText('Mine')).toBeNull()
  await fireEvent(field('InputAccountSelection'), 'focus')
  // The Tab key: Android tells of both ends at once, and of the second to all the views around it.
  const { parent } = field('selectCreditAccount')
  await act(async () => {
    await fireEvent(field('InputAccountSelection'), 'blur')
    if (parent) await fireEvent(parent, 'focus')
  })
  await press('selectCreditAccount')
  expect(screen.queryByText('Mine')).toBeNull()
  await press('submit')
  expect(sent).toEqual([{ to: '0001' }])
})

test('a suggested e-mail address is taken without the blank after it', async () => {
  const sent = await showStep({ email: '' }, <InputField name="email" keyboardType="email-address" />)
  await type('email', 'ana@example.com ')
  await press('submit')
  expect(sent).toEqual([{ email: 'ana@example.com' }])
})

test('the header follows the number of steps', async () => {
  const goBack = () => {}
  const set = await renderWithState(4, maxSteps => (
    <ProgressHeader title="Save" step={1} maxSteps={maxSteps} onPressBack={goBack} />
  ))
  await set(5)
  expect(screen.getByText('1/5')).toBeOnTheScreen()
})
