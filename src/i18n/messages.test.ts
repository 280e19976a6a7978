/*
 * Checks the texts in two ways: it parses them as ICU messages to compare the arguments of
 * Portuguese and English, and it formats some through react-intl to compare the finished wording.
 * Importing the polyfill replaces `Intl.PluralRules` before a test formats anything, so plurals
 * here follow the polyfill's rules and not those of the test runtime.
 */
import './intlPolyfills'
import { type MessageFormatElement, parse, TYPE } from '@formatjs/icu-messageformat-parser'
import { createIntl } from 'react-intl'
import { customMessages } from './customMessages'
import { getErrorMessages } from './errorMessages'
import { type MessageId, messages } from './messages'

/**
 * Walks nested branches too, so `{transferType, select, internal {Bank {bank}} other {Transfer}}`
 * gives `transferType` and `bank`.
 */
const argumentsOf = (elements: MessageFormatElement[]): string[] =>
  elements.flatMap(element => {
    // A literal's value is the wording itself, which differs between languages, and `#` only
    // repeats the number of the plural around it. Neither names an argument.
    if (element.type === TYPE.literal || element.type === TYPE.pound) return []
    const branches = 'options' in element ? Object.values(element.options) : []
    return [element.value, ...branches.flatMap(branch => argumentsOf(branch.value))]
  })

/**
 * Sorting and removing duplicates lets a translation reorder or repeat its arguments. A text
 * without arguments gives an empty string but a missing one gives `false`, so an id that lacks its
 * English text still counts as unequal. The option lists of the filters are no strings and give
 * `false` on both sides. Broken syntax or a choice without `other` makes `parse` throw.
 */
const signature = (text: unknown) =>
  typeof text === 'string' && [...new Set(argumentsOf(parse(text, { requiresOtherClause: true })))].sort().join()

// Only the English subject of a profile change bends with the outcome.
const bendsInEnglish = /^settings\.profile\.edit\.(email|phone|observations|receives)/

test.each<{ name: string; PT: Record<string, unknown>; EN: Record<string, unknown> }>([
  { name: 'catalogue', ...messages },
  { name: 'edition', ...customMessages },
])(
  'the texts of the $name are ICU, choose with an `other` and take the same arguments in both languages',
  ({ PT, EN }) => {
    const unequal = Object.keys(PT).filter(id => signature(PT[id]) !== signature(EN[id]))
    // The exempt ids are dropped only after `signature` has parsed them, so their syntax is
    // checked as well.
    expect(unequal.filter(id => !bendsInEnglish.test(id))).toEqual([])
  },
)

function format(locale: 'PT' | 'EN', id: MessageId, values: Record<string, string | number>) {
  // Edition texts come last and win over catalogue texts with the same id.
  const texts = { ...messages[locale], ...customMessages[locale] }
  return createIntl({ locale: locale === 'PT' ? 'pt-PT' : 'en', messages: texts }).formatMessage({ id }, values)
}

test('ordinals and plurals work with the rules that phones are given', () => {
  // 11 ends in 1 but falls under `other`, hence 11th, while 22 falls under `two`, hence 22nd.
  const ordinals = [1, 2, 3, 4, 11, 22].map(value => format('EN', 'ordinal', { value }))
  expect(ordinals).toEqual(['1st', '2nd', '3rd', '4th', '11th', '22nd'])
  expect(format('PT', 'ordinal', { value: 2 })).toBe('2º')
  const counts = [0, 1, 5].map(count => format('PT', 'openAccount.documents.count', { count }))
  expect(counts).toEqual(['Sem documentos', '1 documento', '5 documentos'])
})

test.each([
  ['EN', 'pending', 'Your email change is pending'],
  ['EN', 'error', 'Your email was not altered successfully'],
  ['EN', 'success', 'Your email was altered successfully'],
  ['PT', 'error', 'A alteração de email não ocorreu com sucesso'],
] as const)('the two halves of a profile change make a sentence: %s, %s', (locale, status, sentence) => {
  const halves = ['settings.profile.edit.email', 'settings.profile.edit.field.status'] as const
  // Both halves get the same status because the English subject depends on it: "Your email change"
  // when pending, "Your email" otherwise.
  expect(halves.map(id => format(locale, id, { status })).join(' ')).toBe(sentence)
})

test('the rule of a new password reads as one sentence', () => {
  const rule = { type: 'password', minLength: 8, maxLength: 12, keyboardType: 'alpha_numeric' }
  expect(format('PT', 'settings.authentication.input.message', rule)).toBe(
    'A palavra-passe deve conter entre 8 e 12 caracteres, incluindo letras e números',
  )
})

test('error texts are found by code and by action type, and hide no text of the catalogue', () => {
  const texts = getErrorMessages('EN')
  expect(texts[2346]).toBe('Invalid authentication credentials')
  expect(texts.GET_OPEN_ACCOUNT_GPRD_REJECTED).toMatch(/download/)
  expect(Object.keys(texts).filter(key => key in messages.EN)).toEqual([])
})
