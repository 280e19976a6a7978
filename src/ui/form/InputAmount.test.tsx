import { act, fireEvent, screen } from '@testing-library/react-native'
import { IntlProvider } from 'react-intl'
import { customMessages } from '@/i18n/customMessages'
import { messages } from '@/i18n/messages'
import { renderInApp } from '@/mocks/renderInApp'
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
])('in whole units, %j entered where %j stood leaves %j', (text, shown, whole) =>
  expect(withoutDecimals(text, shown)).toBe(whole),
)

async function showInPortuguese(start?: number, decimals?: number) {
  const told: string[] = []
  const set = await renderWithState<number | string | null | undefined>(start, (value, setValue) => (
    <IntlProvider locale="pt-PT" messages={{ ...messages.PT, ...customMessages.PT }}>
      <InputAmount
        testID="amount"
        value={value}
        minimumFractionDigits={decimals}
        onValueChange={amount => {
          told.push(amount)
          setValue(amount)
        }}
      />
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

test("the screen's value is shown and told, NaN and null change nothing, and a deleted amount shows as zero", async () => {
  const { told, set } = await showInPortuguese()
  expect(input().props).toMatchObject({ value: '', placeholder: '0,00' })
  await set(12.5)
  await set(Number.NaN)
  await set(null)
  expect(input()).toHaveDisplayValue('12,50')
  await fireEvent.changeText(input(), '')
  expect(input()).toHaveDisplayValue('0,00')
  expect(told).toEqual(['12.50', '0.00'])
})

test.each([
  { name: 'a number that stays the same is typed over', value: 1250, shown: '0.05' },
  { name: 'a text that stays the same is what its form holds', value: '1250.00', shown: '1,250.00' },
])('$name', async ({ value, shown }) => {
  await renderInApp(<InputAmount testID="amount" value={value} />)
  await enter('1,250.005')
  expect(input()).toHaveDisplayValue(shown)
})

// What the field holds after each key. Before the new amount is drawn, that still begins with the old one.
// biome-ignore format: a table, one case to a line
test.each([
  { name: 'a digit begins a new amount', start: 62.4, texts: ['62,407', '0,070', '0,700', '7,000'], end: '70.00' },
  { name: 'so do digits that outrun the drawing', start: 62.4, texts: ['62,407', '62,4070', '62,40700'], end: '7.00' },
  { name: '… and of them the last is erased', start: 62.4, texts: ['62,407', '62,4070', '62,407'], end: '0.07' },
  { name: '… and of them all are erased', start: 62.4, texts: ['62,409', '62,40', '62,407'], end: '0.07' },
  { name: '… and are drawn at last', start: 62.4, texts: ['62,406', '62,4062', '0,624', '6,240', '62,405'], end: '624.05' },
  { name: '… and look like the old one', start: 0.5, texts: ['0,505', '0,5050', '0,505'], end: '5.05' },
  { name: 'so does a pasted amount', start: 62.4, texts: ['62,40EUR 70,00'], end: '70.00' },
  { name: 'so does a nought', start: 62.4, texts: ['62,400'], end: '0.00' },
  { name: 'a backspace edits the old one', start: 62.4, texts: ['62,4', '6,245'], end: '62.45' },
  { name: 'a sign is no digit', start: 62.4, texts: ['62,40,', '62,407'], end: '0.07' },
  { name: 'the same digits again', start: 0.05, texts: ['0,055', '0,055'], end: '0.55' },
  { name: 'whole units', start: 40000, decimals: 0, texts: ['40\u00a00005', '50', '500'], end: '500' },
  { name: 'whole units that outrun the drawing', start: 1, decimals: 0, texts: ['11', '115', '1150'], end: '150' },
  { name: 'whole units, the same again', start: 50, decimals: 0, texts: ['505', '50', '500'], end: '500' },
  { name: 'whole units over cents', start: 850.75, decimals: 0, texts: ['850,757', '70'], end: '70' },
  { name: 'a single decimal', start: 12.5, decimals: 1, texts: ['12,57', '0,72'], end: '7.2' },
  { name: 'whole units, pasted', start: 400, decimals: 0, texts: ['4001500,00'], end: '1500' },
])('over an amount that was filled in: $name', async ({ start, decimals, texts, end }) => {
  const { told } = await showInPortuguese(start, decimals)
  for (const text of texts) await enter(text)
  expect(told.at(-1)).toBe(end)
})

test('keys that come in one go begin one new amount, and go on with it', async () => {
  const { told } = await showInPortuguese(62.4)
  const enterAtOnce = (...texts: string[]) => act(async () => texts.forEach(input().props.onChangeText))
  await enterAtOnce('62,407', '62,4070')
  await enter('62,40700')
  await enterAtOnce('7,005', '7,00')
  await enter('7,000')
  expect(told.at(-1)).toBe('70.00')
})

test('what replaces a marked amount is taken whole, and an amount that the screen sets anew is filled in again', async () => {
  const { told, set } = await showInPortuguese(400, 0)
  await fireEvent(input(), 'selectionChange', { nativeEvent: { selection: { start: 0, end: 3 } } })
  await enter('4000')
  await set(250)
  await enter('2507')
  expect(told).toEqual(['4000', '250', '7'])
})
