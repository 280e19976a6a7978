import { createIntl, createIntlCache } from 'react-intl'
import type { MessageId } from './messages'

const cache = createIntlCache()

const SYNTAX = /[{<']/

/** In its parsed form a plain text is handed out as it is, and needs no formatter. */
const parsePlain = (text?: string) => (text && !SYNTAX.test(text) ? [{ type: 0, value: text }] : text)

/** The localisation object. It wakes the engine's `Intl`, which is slow to start, only when something is formatted. */
export function createAppIntl(locale: string, texts: Record<MessageId, string>) {
  return createIntl(
    {
      // A locale given here would be checked against `Intl` at once. The default that stands in for it is not.
      locale: '',
      defaultLocale: locale,
      messages: new Proxy(texts, { get: (_, id: MessageId) => parsePlain(texts[id]) }),
      onError(error) {
        if (__DEV__ && error.code !== 'INVALID_CONFIG') console.error(error)
      },
    },
    cache,
  )
}
