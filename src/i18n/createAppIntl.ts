import { createIntl, type IntlShape } from 'react-intl'
import type { MessageId } from './messages'

const SYNTAX = /[{<']/

/** In its parsed form a plain text is handed out as it is, and needs no formatter. */
const parsePlain = (text?: string) => (text && !SYNTAX.test(text) ? [{ type: 0, value: text }] : text)

/** The moment at which UTC has the date and time that `date` has here. */
function asUtc(date: Parameters<IntlShape['formatDate']>[0] = Date.now()) {
  const here = new Date(date)
  return here.getTime() - here.getTimezoneOffset() * 60_000
}

/** The localisation object. It wakes the engine's `Intl`, which is slow to start, only when something is formatted. */
export function createAppIntl(locale: string, texts: Record<MessageId, string>): IntlShape {
  const intl = createIntl({
    // A locale given here would be checked against `Intl` at once. The default that stands in for it is not.
    locale: '',
    defaultLocale: locale,
    messages: new Proxy(texts, { get: (_, id: MessageId) => parsePlain(texts[id]) }),
    onError(error) {
      if (__DEV__ && error.code !== 'INVALID_CONFIG') console.error(error)
    },
  })
  return {
    ...intl,
    // A formatter keeps the time zone in which it was made, and Hermes' `Date` its own until it reads a date outside its
    // cache. Days are made by `Date`, so after a journey a formatter with a zone of its own would name the day before.
    // By the name "GMT", which is in iOS' own list of zones: an engine may refuse what isn't.
    formatDate: (date, options) => intl.formatDate(asUtc(date), { ...options, timeZone: 'GMT' }),
  }
}
