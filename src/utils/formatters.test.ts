import { createIntl } from 'react-intl'
import { customMessages } from '@/i18n/customMessages'
import { messages } from '@/i18n/messages'
import { zelboLimit } from './businessConstants'
import * as formatters from './formatters'
import { validationMessages } from './validationMessages'

const { checkNegativeAmountLayout, getStatus, parseDateTimes, parseRelativeDate, shortenCurrencyValue } = formatters

const pt = createIntl({ locale: 'pt-PT', messages: { ...messages.PT, ...customMessages.PT } })
const en = createIntl({ locale: 'en', messages: { ...messages.EN, ...customMessages.EN } })

describe('shortenCurrencyValue', () => {
  test.each([
    [-0, '0,00', '0.00'],
    ['1234.5', '1234,50', '1,234.50'],
    [1234.567, '1234,57', '1,234.57'],
    [999_999.5, '999\u00a0999,50', '999,999.50'],
    [1_000_000, '1M', '1M'],
    [-2_000_000, '-2M', '-2M'],
    [2_500_000, '2,500M', '2.500M'],
    [-999_999_999.99, '-999,999M', '-999.999M'],
    [1_234_567_890, '1,234B', '1.234B'],
    [zelboLimit, '9,999T', '9.999T'],
  ])('%s reads %s and %s', (amount, ...texts) => {
    expect([pt, en].map(intl => shortenCurrencyValue(amount, intl))).toEqual(texts)
  })

  test("a caller's decimals hold for a full amount, but never round a shortened one", () => {
    const whole = { maximumFractionDigits: 0 }
    expect([1500, 2_500_000].map(amount => shortenCurrencyValue(amount, en, whole))).toEqual(['1,500', '2.500M'])
  })
})

test.each([null, '', ' ', 'none', '1,234.50', Number.NaN])('%p shows as no amount, never as another one', amount => {
  const shown = [shortenCurrencyValue, formatters.formatAmount, formatters.formatRate].map(show => show(amount, en))
  expect(shown).toEqual(['-', '-', '-'])
})

test("an interest rate stands as the bank writes it, whatever the customer's language", () => {
  expect([3.2, '3.20', 0, '', undefined].map(formatters.rateText)).toEqual([
    '3.2%',
    '3.20%',
    '0%',
    undefined,
    undefined,
  ])
})

test('an amount in arrears is a warning, and none is a dash', () => {
  const cents = { minimumFractionDigits: 2 }
  expect(checkNegativeAmountLayout(pt, 12, cents)).toEqual({ value: '12,00', color: 'warning' })
  expect(checkNegativeAmountLayout(pt, 0, cents)).toEqual({ value: '-', color: 'white' })
  expect(checkNegativeAmountLayout(pt, undefined, cents, true)).toEqual({ value: '-', color: 'warning' })
})

describe('dates', () => {
  beforeEach(() => jest.setSystemTime(new Date(2020, 6, 30, 18)))

  test.each([
    ['202007301530', '15:30'],
    ['2020-07-30', 'hoje'],
    ['2020-07-29', 'ontem'],
    ['27/07/2020', 'segunda-feira'],
    ['2020-07-25', '25/07/2020'],
    ['sem data', 'sem data'],
    [undefined, ''],
    [JSON.parse('{ "year": 2020 }'), ''],
  ])('on Thursday the 30th, %j reads "%s"', (text, shown) => expect(parseRelativeDate(text, pt).date).toBe(shown))

  test('a date splits into day, weekday and time', () => {
    const parts = { timeOfYear: '28/07/2020', timeOfWeek: 'Terça-feira', timeOfDay: '15:30' }
    expect(parseDateTimes('202007281530', pt)).toEqual(parts)
    expect(parseDateTimes('2020-07-28', pt).timeOfDay).toBeUndefined()
    expect(parseDateTimes('', pt)).toEqual({})
    expect(formatters.dateMonthYear('2024-03-01')).toBe('03/24')
  })
})

test.each([
  [{ transferNumber: 1 }, 'success'],
  [{ error: undefined }, 'error'],
  [{ pending: false, error: {} }, 'pending'],
  [{ error: {}, pending: {} }, 'error'],
])('the status of %o is %s', (result, status) => expect(getStatus(result)).toBe(status))

test.each([
  { one: 'PT50 0097 0345 0001 2884 3017 2', other: '009703450001288430172', same: true },
  { one: '0099.0500.95184830003.57', other: 'ao06 009905009518483000357', same: true },
  { one: 'gb50test40000012345678', other: 'GB50 TEST 4000 0012 3456 78', same: true },
  { one: '0041.28705.10.002', other: '0041.28705.10.002', same: true },
  { one: '0041.28705.10.002', other: '0041.28705.10.003', same: false },
  { one: 'PT50009703450001288430172', other: '009703450001288430173', same: false },
  { one: 'ES9121000418450200051332', other: '21000418450200051332', same: false },
  { one: '00412870510001', other: undefined, same: false },
  { one: '41287051000112', other: 41287051000112, same: true },
  { one: '', other: '', same: false },
])('$one and $other are the same account: $same', ({ one, other, same }) => {
  expect(formatters.isSameAccount(one, other)).toBe(same)
})

test('an account is masked unless another one on offer would read the same', () => {
  const accounts = [
    { name: 'Salary', number: '10010002' },
    { name: 'Home', number: '10020002' },
    { name: 'Home', number: '20020002' },
    { number: '30030002' },
  ]
  const told = ['Salary *0002', 'Home (10020002)', 'Home (20020002)', '30030002']
  expect(accounts.map(account => formatters.accountAmong(accounts, account))).toEqual(told)
})

test.each<[(text: string) => unknown, string, unknown]>([
  [formatters.maskAccount, '0012345678', ' *5678'],
  [formatters.withoutGroups, 'PT50 0033.0000-45012345678 05', 'PT50003300004501234567805'],
  [formatters.withoutGroups, '0033 0000 45012345678 05', '003300004501234567805'],
  [formatters.withoutGroups, '0041.28705.10.002', '0041.28705.10.002'],
  [formatters.phoneNumber, '(244)9231', '244 923 1'],
  [formatters.phoneNumber, '(244)923', '244 923 '],
  [formatters.formatCardNumber, '123456789012345', '123456789012345'],
  [formatters.formatCardNumber, '1234********3456', '1234 **** **** 3456'],
  [formatters.formatCardNumber, '12345**********6789', '1234 5*** **** ***6 789'],
  [formatters.capitalizeWords, 'ÂNGELO da SILVA', 'Ângelo Da Silva'],
  [formatters.getFirstWord, 'Ana Maria Silva', 'Ana'],
  [formatters.getSplitUsername, 'Ana Maria Silva', { username: 'Ana Maria', lastName: 'Silva' }],
  [formatters.getSplitUsername, 'Ana', { username: 'Ana', lastName: '' }],
  [formatters.getKeyboardType, 'numeric', 'numeric'],
  [formatters.getKeyboardType, 'numeric-special', 'default'],
  [formatters.getKeyboardType, 'other', undefined],
  [formatters.toPascalCase, 'goal-SAVINGS2go', 'GoalSavingsGo'],
  [formatters.toCamelCase, 'CASH--advance--', 'cashAdvance--'],
])('%p of "%s"', (format, text, result) => expect(format(text)).toEqual(result))

test('lists are grouped in their order, and font weights gathered once per family', () => {
  const [a, b, c] = [{ day: '07-01' }, { day: '08-01' }, { day: '07-02' }]
  const byMonth = formatters.groupByProperty([a, b, c], { column: 'day', formatter: day => day.slice(0, 2) })
  expect(byMonth).toEqual({ '07': [a, c], '08': [b] })

  const font = (fontWeight: string) => ({ fontFamily: 'Sans', fontWeight })
  const settings = { size: 12, title: font('700'), body: font('400'), link: font('700') }
  expect(formatters.parseTypography(settings)).toEqual({ Sans: ['700', '400'] })
})

test("a form rule fills in its values, and takes another text when it's named one", () => {
  const { min, required } = validationMessages(en)
  expect(min({ values: { min: 4 } })).toBe('This field has a 4 characters minimum')
  expect(required({ key: 'app.form.email' })).toBe('This field is not a valid email')
})

test.each([
  [0.125, '0.13'],
  [-0.125, '-0.13'],
  [1.005, '1.01'],
  [-1e-9, '0.00'],
])('%s reads %s on an engine that rounds a half to even', (amount, text) => {
  expect(shortenCurrencyValue(amount, en, { maximumFractionDigits: 2, roundingMode: 'halfEven' })).toBe(text)
})
