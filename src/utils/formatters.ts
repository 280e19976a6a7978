import type { Dayjs } from 'dayjs'
import type { FormatNumberOptions, IntlShape } from 'react-intl'
import { datePatterns, keyboardTypes } from './constants'
import { type DateValue, getDateDifferences, isStartOfDay, parseDate } from './dateUtils'

export { getStatus } from './getStatus'

type Absent = null | undefined

// Words and names

export const capitalizeWord = (text?: string | null) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1).toLowerCase() : ''

export const capitalizeWords = <Text extends string | Absent>(text: Text) =>
  text ? text.split(' ').map(capitalizeWord).join(' ') : text

export const getFirstWord = <Text extends string | Absent>(text: Text) => (text ? text.replace(/ .*/s, '') : text)

/** Those of the texts that there are: what a screen reader says of a thing, whose name may be missing. */
export const listTexts = (...texts: (string | Absent)[]) => texts.filter(Boolean).join(', ')

export function getSplitUsername(name: string) {
  const lastSpace = name.lastIndexOf(' ')
  if (lastSpace < 0) return { username: name, lastName: '' }
  return { username: name.slice(0, lastSpace), lastName: name.slice(lastSpace + 1) }
}

export const toPascalCase = (text: string) => (text.match(/[a-z]+/gi) ?? []).map(capitalizeWord).join('')

export const toCamelCase = (text: string) =>
  text.toLowerCase().replace(/[^a-z\d]+([a-z\d])/g, (_, next: string) => next.toUpperCase())

// Account, card and phone numbers

export const withoutBlanks = (number: string) => number.replace(/\s/g, '')

const IBAN_OR_NIB = /^([a-z]{2}\d{2}[a-z\d]{11,30}|\d{21})$/i

/**
 * For a destination that the customer might as well type: an IBAN or a NIB goes as a typed one does, without the groups in
 * which banks print it. Any other number is the bank's own, and goes back as the bank wrote it.
 */
export function withoutGroups(account: string) {
  const plain = account.replace(/[^a-z\d]/gi, '')
  return IBAN_OR_NIB.test(plain) ? plain : account
}

/**
 * One text for all forms of an account's number, to compare by and never to send. One reply names an account by its NIB,
 * another by the IBAN "PT50…" or "AO06…" that ends in it. How a bank's own numbers go into them is the bank's affair.
 * Some banks write those as JSON's numbers.
 */
export const accountKey = (account: string | number) =>
  withoutGroups(String(account))
    .toUpperCase()
    .replace(/^[A-Z]{2}\d{2}(?=\d{21}$)/, '')

/** A missing number is no account's. */
export const isSameAccount = (one: string | number, other: string | number = '') =>
  other !== '' && accountKey(one) === accountKey(other)

export const maskAccount = (account: string) => ` *${account.slice(-4)}`

/** Puts a space after every full group of characters, the last one included. */
export const spacingMask = (text: string | Absent, groupSize: number) =>
  (text ?? '').replace(new RegExp(`.{${groupSize}}`, 'g'), '$& ')

export const phoneNumber = (phone: string) => spacingMask(phone.replace(/[()]/g, ''), 3)

/** In groups of four; a number of fewer than 16 characters stays as it is. */
export const formatCardNumber = (number: string) =>
  number.length < 16 ? number : (number.match(/.{1,4}/g) ?? []).join(' ')

// Amounts

export const handleEmptyValue = <Value>(value: Value) => value || '-'

/** Rounds a half away from zero before formatting, as iOS would round it to the even digit. */
export function formatRounded(value: number, intl: IntlShape, options: FormatNumberOptions) {
  const { maximumFractionDigits = 2 } =
    options.maximumFractionDigits === undefined
      ? intl.formatters.getNumberFormat(intl.locale, options).resolvedOptions()
      : options
  const decimals = maximumFractionDigits + (options.style === 'percent' ? 2 : 0)
  // Shifted as a text, since 1.005 * 100 is less than 100.5.
  const [digits, exponent] = Math.abs(value).toExponential().split('e')
  const rounded = Math.round(Number(`${digits}e${Number(exponent) + decimals}`)) / 10 ** decimals
  return intl.formatNumber(Math.sign(value) * rounded + 0, options)
}

/** Some replies write a number as a text. One such as "1,234.50" is none: its first digit would pass for the amount. */
const toNumber = (value: number | string | Absent) => (String(value ?? '').trim() ? Number(value) : Number.NaN)

/** An amount to the cent, never shortened, with its currency where one is given. What is no number shows as "-". */
export function formatAmount(amount: number | string | Absent, intl: IntlShape, currency?: string | Absent) {
  const value = toNumber(amount)
  if (!Number.isFinite(value)) return '-'
  const figure = formatRounded(value, intl, { minimumFractionDigits: 2, maximumFractionDigits: 2 })
  return currency ? `${figure} ${currency}` : figure
}

/** For a list's row, where a minus stands apart from its figure. */
export const formatListedAmount = (amount: number | string | Absent, intl: IntlShape) =>
  formatAmount(amount, intl).replace(/-(?=\d)/, '- ')

/**
 * What is said of such an amount, for speech leaves out a minus that stands apart, and a debit would be heard as a credit.
 * At its figure the plain "-" is read as a sign, as in all other amounts; not every voice knows the typographic one.
 */
export const spokenAmount = (text: string) => (/^- [\d\s.,]+$/.test(text) ? text.replace(' ', '') : undefined)

/** A rate that is given in percent, with all its decimals. What is no number shows as "-". */
export function formatRate(rate: number | string | Absent, intl: IntlShape) {
  const value = toNumber(rate)
  return Number.isFinite(value) ? `${intl.formatNumber(value, { maximumFractionDigits: 10 })}%` : '-'
}

/** An interest rate as the bank writes it, for it is the bank's own word. */
export const rateText = (rate: number | string | undefined) => (rate == null || rate === '' ? undefined : `${rate}%`)

const magnitudes = [
  { from: 1e12, suffix: 'T' },
  { from: 1e9, suffix: 'B' },
  { from: 1e6, suffix: 'M' },
]

/**
 * An amount to the cent. From a million on, cuts it to three decimals of its magnitude, never rounding up: 2.500M,
 * 1.234B, 1M. What is no number shows as "-".
 */
export function shortenCurrencyValue(
  value: number | string | Absent,
  intl: IntlShape,
  options: FormatNumberOptions = {},
) {
  const amount = toNumber(value)
  if (!Number.isFinite(amount)) return '-'
  const magnitude = magnitudes.find(({ from }) => Math.abs(amount) >= from)
  if (!magnitude) {
    const { maximumFractionDigits = 2 } = options
    const minimumFractionDigits = Math.min(2, maximumFractionDigits)
    return formatRounded(amount, intl, { minimumFractionDigits, ...options, maximumFractionDigits })
  }
  const thousandths = Math.trunc(amount / (magnitude.from / 1000))
  const decimals = thousandths % 1000 === 0 ? 0 : 3
  const digits = { minimumFractionDigits: decimals, maximumFractionDigits: decimals }
  return intl.formatNumber(thousandths / 1000, { ...options, ...digits }) + magnitude.suffix
}

/** The text and colour of an amount that is a warning whenever there is one, such as capital in arrears. */
export function checkNegativeAmountLayout(
  intl: IntlShape | undefined,
  value: number | string | Absent,
  options?: FormatNumberOptions,
  isNegative = false,
) {
  return {
    value: value && intl && options ? formatRounded(Number(value), intl, options) : handleEmptyValue(value),
    color: isNegative || value ? 'warning' : 'white',
  } as const
}

// Dates. A text that is no date is shown as it came, and anything else that is none not at all.

const asItCame = (value: DateValue) => (typeof value === 'string' ? value : '')

// Days and times are written without `Intl`, which is slow to start: the first screen shows the last session's.

const writeDay = (date: Dayjs) => date.format(datePatterns.datepicker)

/** A day that came without a time did not happen at midnight. */
const timeOf = (date: Dayjs) => (isStartOfDay(date) ? undefined : date.format('HH:mm'))

const weekdayOf = (date: Dayjs, intl: IntlShape) => intl.formatDate(date.toDate(), { weekday: 'long' })

type RelativeDate = { date: string } & Partial<ReturnType<typeof getDateDifferences>>

/** The time for today, the word for yesterday, the weekday within this week, else the date. */
export function parseRelativeDate(value: DateValue, intl: IntlShape): RelativeDate {
  const date = parseDate(value)
  if (!date) return { date: asItCame(value) }
  const differences = getDateDifferences(date)
  if (differences.isSameDay) return { date: timeOf(date) ?? intl.formatMessage({ id: 'app.today' }), ...differences }
  // From the catalogue, because Hermes has no Intl.RelativeTimeFormat.
  if (differences.isYesterday) return { date: intl.formatMessage({ id: 'app.yesterday' }), ...differences }
  return { date: differences.isThisWeek ? weekdayOf(date, intl) : writeDay(date), ...differences }
}

type DateTimes = { timeOfYear?: string; timeOfWeek?: string; timeOfDay?: string }

export function parseDateTimes(value: DateValue, intl: IntlShape): DateTimes {
  const date = parseDate(value)
  if (!date) return { timeOfYear: asItCame(value) || undefined }
  return {
    timeOfYear: writeDay(date),
    get timeOfWeek() {
      return capitalizeWord(weekdayOf(date, intl))
    },
    timeOfDay: timeOf(date),
  }
}

export const formatDay = (value: DateValue, intl: IntlShape) => parseDateTimes(value, intl).timeOfYear

/** For the dates that the bank words itself: a text stands as it came. */
export const writtenDate = (value: DateValue, intl: IntlShape) => asItCame(value) || formatDay(value, intl)

export const dateMonthYear = (value: DateValue) => parseDate(value)?.format('MM/YY') ?? asItCame(value)

// Inputs

const textInputTypes = [
  'alpha',
  'special',
  'alpha-numeric',
  'alpha-numeric-special',
  'alpha-special',
  'numeric-special',
]

export function getKeyboardType(inputType?: string) {
  if (inputType === 'numeric') return keyboardTypes.NUMERIC
  return inputType && textInputTypes.includes(inputType) ? keyboardTypes.DEFAULT : undefined
}

// Lists

type Grouping<Item, Column extends keyof Item> = { column: Column; formatter: (value: Item[Column]) => unknown }

export function groupByProperty<Item>(list?: Item[]): Item[]
export function groupByProperty<Item, Column extends keyof Item>(
  list: Item[] | undefined,
  grouping: Grouping<Item, Column>,
): Record<string, Item[]>
export function groupByProperty<Item, Column extends keyof Item>(list: Item[] = [], grouping?: Grouping<Item, Column>) {
  if (!grouping) return list
  const groups = new Map<string, Item[]>()
  for (const item of list) {
    const key = String(grouping.formatter(item[grouping.column]))
    groups.set(key, [...(groups.get(key) ?? []), item])
  }
  return Object.fromEntries(groups)
}

/** The weights that a theme's text settings use of each font family. */
export function parseTypography(settings: Record<string, unknown>) {
  const weights = new Map<string, unknown[]>()
  for (const setting of Object.values(settings)) {
    if (!(setting instanceof Object && 'fontFamily' in setting && 'fontWeight' in setting)) continue
    const family = String(setting.fontFamily)
    weights.set(family, [...new Set(weights.get(family)).add(setting.fontWeight)])
  }
  return Object.fromEntries(weights)
}

/** Sorts in place. */
export const sort = (texts: string[] = [], order = 'asc') =>
  texts.sort((a, b) => (order === 'asc' ? a.localeCompare(b) : b.localeCompare(a)))

/** "Porto - Ribeira (0073)": what the customer chose, and what the bank is sent for it. */
export const nameWithCode = (name: string | undefined, code: string) =>
  name && name !== String(code) ? `${name} (${code})` : code

type NamedAccount = { name?: string; number: string }

const nameWithMask = ({ name, number }: NamedAccount) => (name ? name + maskAccount(number) : number)

/** "Conta Família *0002", or with the whole number where another one of those on offer reads the same. */
export const accountAmong = (offered: readonly NamedAccount[], account: NamedAccount) =>
  offered.some(other => other.number !== account.number && nameWithMask(other) === nameWithMask(account))
    ? nameWithCode(account.name, account.number)
    : nameWithMask(account)
