import { act, fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Button } from 'react-native'
import { object, string } from 'yup'
import { renderInApp } from '@/mocks/renderInApp'
import { renderWithState } from '@/mocks/renderWithState'
import Alert, { type AlertProps } from './Alert'
import OfflineError from './OfflineError'

const onAccept = jest.fn()

function Rename(props: Partial<AlertProps>) {
  const [isVisible, setVisible] = useState(true)
  return (
    <>
      <Button title="Open" onPress={() => setVisible(true)} />
      <Alert
        title="Rename"
        isVisible={isVisible}
        hasInput
        hasCancel
        validationSchema={({ fieldName }) => object({ [fieldName]: string().required('Required') })}
        onAccept={onAccept}
        onDismiss={() => setVisible(false)}
        {...props}
      />
    </>
  )
}

async function press(name: string) {
  await fireEvent.press(screen.getByRole('button', { name }))
  await act(() => jest.advanceTimersByTime(1000))
}
const type = (text: string) => fireEvent.changeText(screen.getByTestId('alertInput'), text)

beforeEach(() => {
  onAccept.mockClear()
})

test.each([
  { name: 'disables the accept button', showError: false },
  { name: 'is told why', showError: true },
])('a refused input $name, until it is mended', async ({ showError }) => {
  await renderInApp(<Rename showError={showError} />)
  await press('OK')
  expect(onAccept).not.toHaveBeenCalled()
  expect(screen.getByRole('button', { name: 'OK', disabled: !showError })).toBeOnTheScreen()
  expect(screen.queryAllByText('Required')).toHaveLength(showError ? 1 : 0)

  await type('Rent')
  await press('OK')
  expect(onAccept.mock.calls).toEqual([['Rent']])
})

test('what was typed and cancelled is neither shown nor accepted at the next opening', async () => {
  await renderInApp(<Rename defaultValue="Household" />)
  await type('Mistake')
  await press('Cancel')
  await press('Open')
  expect(screen.getByTestId('alertInput')).toHaveDisplayValue('Household')
  await press('OK')
  expect(onAccept.mock.calls).toEqual([['Household']])
})

test.each([undefined, 5])('a question whose default is %s is answered with that', async defaultValue => {
  await renderInApp(<Alert title="Sure?" isVisible {...{ defaultValue, onAccept }} />)
  await press('OK')
  expect(onAccept.mock.calls).toEqual([[defaultValue]])
})

test('a second Enter while the dialog fades is not a second answer', async () => {
  const show = await renderWithState(true, isVisible => <Alert title="Rename" hasInput {...{ isVisible, onAccept }} />)
  const input = screen.getByTestId('alertInput')
  await fireEvent(input, 'submitEditing')
  await show(false)
  await fireEvent(input, 'submitEditing')
  expect(onAccept).toHaveBeenCalledTimes(1)
})

test('an amount starts from the present default at each opening, also right after an accept', async () => {
  const amount = { inputType: 'amount', textInputProps: { minimumFractionDigits: 0 } } as const
  const show = await renderWithState({ isVisible: true, defaultValue: 1500 }, state => (
    <Alert title="Goal" hasInput {...amount} {...state} onAccept={onAccept} />
  ))
  expect(await screen.findByTestId('amount')).toHaveDisplayValue('1,500')
  await fireEvent.changeText(screen.getByTestId('amount'), '1,5007')
  await press('OK')
  await show({ isVisible: false, defaultValue: 1500 })
  await show({ isVisible: true, defaultValue: 20 })
  await press('OK')
  expect(onAccept.mock.calls).toEqual([['7'], ['20']])
})

test('an iPhone offers no way out that it lacks when the connection is gone', async () => {
  await renderInApp(<OfflineError isInternetReachable={false} />)
  expect(screen.getByRole('heading')).toHaveTextContent('Network error')
  expect(screen.queryByRole('button')).toBeNull()
})
