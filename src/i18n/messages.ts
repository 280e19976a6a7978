import type { Locale } from '@/utils/constants'
import { app } from './messages/app'
import { auth } from './messages/auth'
import { failures } from './messages/failures'
import { form } from './messages/form'
import { setup } from './messages/setup'
import { transaction } from './messages/transaction'
import { byLocale } from './translations'

/** Every text of the application in ICU message syntax, by language and id. */
export const messages = byLocale({
  ...app,
  ...auth,
  ...failures,
  ...form,
  ...setup,
  ...transaction,
})

/** Texts that only a bank can write: the catalogue has none, every edition brings its own. */
type EditionId = 'bank.name' | 'transfers.national.urgent.footnote'

export type MessageId = keyof typeof messages.PT | EditionId

/** What a bank's edition lays over the catalogue. */
export type EditionMessages = Partial<Record<Locale, Partial<Record<MessageId, string>>>>

declare global {
  namespace FormatjsIntl {
    interface Message {
      ids: MessageId
    }
  }
}
