import { fireEvent, screen } from '@testing-library/react-native'
import { IntlProvider } from 'react-intl'
import { customMessages } from '@/i18n/customMessages'
import { messages } from '@/i18n/messages'
import { renderWithState } from '@/mocks/renderWithState'
import { typedAmount, withoutDecimals } from './amountText'
import InputAmount from './InputAmount'

test.each([
  ['5', 2, '0.05'],
  ['0,012', 2, '0.12'],
  ['0,0', 2, '0.00'],
  ['', 2, '0.00'],
  ['-', 2, '0.00'],
  ['-5', 2, '0.05'],
  ['12-3', 2, '1.23'],
  ['12\u00a0345,678', 2, '123456.78'],
  ['999999999999999', 2, '9999999999999.99'],
  ['1000000000000000', 2, undefined],
  ['012', 0, '12'],
  ['10000000000000', 0, undefined],
])('%j with %i decimals is %j', (text, decimals, amount) => expect(typedAmount(text, decimals)).toBe(amount))

test.each([
  ['1500,00', '', '1500'],
  ['Total: 1.500,00 EUR.', '', 'Total: 1.500'],
  ['1,500,000', '', '1,500,000'],
  ['01500.5', '0', '01500'],
  ['1,50', '1,500', '1,50'],
  ['1,5007', '1,500', '1,5007'],
  ['1,50070', '15,007', '1,50070'],
  ['1500,00', '1,500', '1500'],
  ['150,00', '15,000', '150'],
  ['1', '1.850,75', '1'],
  ['1.850,7', '1.850,75', '1.850'],
  ['1.850,757', '1.850,75', '1.8507'],
])('in whole units, %j entered where %j stood leaves %j', (text, shown, whole) =>
  expect(withoutDecimals(text, shown)).toBe(whole),
)

async function showInPortuguese() {
  const told: string[] = []
  const set = await renderWithState<number | undefined>(undefined, value => (
    <IntlProvider locale="pt-PT" messages={{ ...messages.PT, ...customMessages.PT }}>
      <InputAmount testID="amount" value={value} onValueChange={amount => told.push(amount)} />
    </IntlProvider>
  ))
  return { told, set }
}
const input = () => screen.getByTestId('amount')
/** As a phone and a browser do, cut at the field's own limit. */
const enter = (text: string) => fireEvent.changeText(input(), text.slice(0, input().props.maxLength))

test('the largest amount can be typed digit by digit, and no more', async () => {
  const { told } = await showInPortuguese()
  for (let digits = 0; digits < 16; digits++) await enter(`${input().props.value}9`)
  expect(told.at(-1)).toBe('9999999999999.99')
})

test('an amount is whole when it is pasted with the words around it', async () => {
  const { told } = await showInPortuguese()
  await enter('Montante a pagar: 1.250,50 EUR')
  expect(told).toEqual(['1250.50'])
})

test("the screen's value is shown and told, NaN changes nothing, and a deleted amount shows as zero", async () => {
  const { told, set } = await showInPortuguese()
  expect(input().props).toMatchObject({ value: '', placeholder: '0,00' })
  await set(12.5)
  await set(Number.NaN)
  expect(input()).toHaveDisplayValue('12,50')
  await fireEvent.changeText(input(), '')
  expect(input()).toHaveDisplayValue('0,00')
  expect(told).toEqual(['12.50', '0.00'])
})
