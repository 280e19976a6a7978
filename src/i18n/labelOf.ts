import type { IntlShape } from 'react-intl'
import type { MessageId } from './messages'

const isMessageId = (id: string, { messages }: IntlShape): id is MessageId => Object.hasOwn(messages, id)

/** The text of a key word that the bank sent, such as "atm" under "movements.type"; nothing for one that we don't know. */
export function labelOf(intl: IntlShape, family: string, word: string | null | undefined) {
  const id = `${family}.${word}`
  return isMessageId(id, intl) ? intl.formatMessage({ id }) : undefined
}
