/*
 * Merges the text tables of the features into one catalogue per language and derives from it the
 * type of the ids that may be formatted. `byLocale` turns tables keyed by id into one object for
 * PT and one for EN, and the filter choices are then added to those same objects. The id type also
 * feeds react-intl's global typing.
 */
import type { Locale } from '@/utils/constants'
import { accounts } from './messages/accounts'
import { app } from './messages/app'
import { auth } from './messages/auth'
import { bankInformation } from './messages/bankInformation'
import { cardless } from './messages/cardless'
import { cards } from './messages/cards'
import { checks } from './messages/checks'
import { dashboard } from './messages/dashboard'
import { failures } from './messages/failures'
import { filterOptions } from './messages/filterOptions'
import { form } from './messages/form'
import { frequentOperations } from './messages/frequentOperations'
import { movements } from './messages/movements'
import { openAccount } from './messages/openAccount'
import { payments } from './messages/payments'
import { pendingOperations } from './messages/pendingOperations'
import { savings } from './messages/savings'
import { settings } from './messages/settings'
import { setup } from './messages/setup'
import { transaction } from './messages/transaction'
import { transfers } from './messages/transfers'
import { byLocale } from './translations'

/**
 * `filterOptions` stays out of this call because it is already split by language and holds lists,
 * not texts.
 */
const texts = byLocale(
  accounts,
  app,
  auth,
  bankInformation,
  cardless,
  cards,
  checks,
  dashboard,
  failures,
  form,
  frequentOperations,
  movements,
  openAccount,
  payments,
  pendingOperations,
  savings,
  settings,
  setup,
  transaction,
  transfers,
)

/** Every text of the application in ICU message syntax, by language and id. */
export const messages = {
  PT: Object.assign(texts.PT, filterOptions.PT),
  EN: Object.assign(texts.EN, filterOptions.EN),
}

/** Texts that only a bank can write: the catalogue has none, every edition brings its own. */
type EditionId = 'bank.name' | 'transfers.national.urgent.footnote'

/**
 * Taken from `texts` and not from `messages`, so `movementsTypes` and `transactionsTypes` are no
 * valid ids for `formatMessage`.
 */
export type MessageId = keyof typeof texts.PT | EditionId

/** What a bank's edition lays over the catalogue. */
export type EditionMessages = Partial<Record<Locale, Partial<Record<MessageId, string>>>>

/**
 * react-intl reads its id type from this interface, so a misspelt id in `formatMessage` fails to
 * compile.
 */
declare global {
  namespace FormatjsIntl {
    interface Message {
      ids: MessageId
    }
  }
}
