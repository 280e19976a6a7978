// Hermes has no Intl.PluralRules, without which `plural` and `selectordinal` texts fail.
import '@formatjs/intl-pluralrules/polyfill-force.js'
import '@formatjs/intl-pluralrules/locale-data/en.js'
import '@formatjs/intl-pluralrules/locale-data/pt-PT.js'

// Its usual matcher needs Intl.Locale, which Hermes lacks too, whenever the phone's region is not among the data.
const Polyfill = Intl.PluralRules

class PluralRules extends Polyfill {
  constructor(locales?: Intl.LocalesArgument, options?: Intl.PluralRulesOptions) {
    super(locales, { ...options, localeMatcher: 'lookup' })
  }

  static supportedLocalesOf(locales: Intl.LocalesArgument) {
    return Polyfill.supportedLocalesOf(locales, { localeMatcher: 'lookup' })
  }
}
Object.assign(Intl, { PluralRules })
