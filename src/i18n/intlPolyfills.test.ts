/*
 * Checks that plural rules resolve for several locales after `Intl.Locale` is taken away from the
 * runtime.
 */
import './intlPolyfills'

test.each(['pt-AO', 'pt-MZ', 'en-GB'])('plurals work in %s without Intl.Locale', locale => {
  Object.assign(Intl, { Locale: undefined })
  expect([1, 2].map(count => new Intl.PluralRules(locale).select(count))).toEqual(['one', 'other'])
  expect(() => Intl.PluralRules.supportedLocalesOf(locale)).not.toThrow()
})
