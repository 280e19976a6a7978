// Hermes has no Intl.PluralRules, without which `plural` and `selectordinal` texts fail.
import '@formatjs/intl-pluralrules/polyfill-force.js'
import '@formatjs/intl-pluralrules/locale-data/en.js'
import '@formatjs/intl-pluralrules/locale-data/pt-PT.js'
