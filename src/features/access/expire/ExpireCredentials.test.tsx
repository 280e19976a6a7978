import { fireEvent, screen } from '@testing-library/react-native'
import { renderInApp } from '@/mocks/renderInApp'
import ExpireCredentials from './ExpireCredentials'

const required = 'This field is required'
const tooShort = 'This field has a 8 characters minimum'

test.each([
  { typed: ['', '', ''], shown: [required, required, required] },
  { typed: ['old', '1234567', '123'], shown: [tooShort, tooShort] },
  { typed: ['old', '12345678', '12345679'], shown: ['The values entered do not match'] },
  { typed: ['old', '12345678', '12345678'], shown: [], sent: [['old', '12345678']] },
])('$typed shows $shown', async ({ typed, shown, sent = [] }) => {
  const onSubmit = jest.fn()
  const rule = { type: 'numeric', length: { min: 8, max: 16 } } as const
  await renderInApp(
    <ExpireCredentials mode="password" inputSettings={rule} resetErrors={() => {}} onSubmit={onSubmit} />,
  )

  for (const [index, field] of ['oldValue', 'newValue', 'repeatNewValue'].entries()) {
    await fireEvent.changeText(screen.getByTestId(field), typed[index] ?? '')
  }
  await fireEvent.press(screen.getByTestId('confirm'))

  expect(screen.queryAllByText(/^This field|do not match/).map(text => text.props.children)).toEqual(shown)
  expect(onSubmit.mock.calls).toEqual(sent)
})
