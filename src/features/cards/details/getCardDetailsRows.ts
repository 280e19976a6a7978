import type { IntlShape } from 'react-intl'
import type { CardType } from '@/api/records/cards'
import type { DetailRow } from '@/features/accounts/details/DetailRows'
import type { MessageId } from '@/i18n/messages'
import { formatDay, shortenCurrencyValue } from '@/utils/formatters'
import type { StoredCard } from '../types'

export function getCardDetailsRows(stored: StoredCard, cardType: CardType, intl: IntlShape): DetailRow[] {
  const card = { ...stored, ...stored.details }
  const text = (labelId: MessageId, value?: string) => ({ labelId, value: value || '-' })
  const day = (labelId: MessageId, date?: string) => text(labelId, formatDay(date, intl))
  const amount = (labelId: MessageId, value?: number) =>
    text(labelId, value === undefined ? '' : shortenCurrencyValue(value, intl))
  const percentage = (labelId: MessageId, value?: number) =>
    text(labelId, value === undefined ? '' : `${intl.formatNumber(value)}%`)

  const ofType = {
    debit: card.currentLimit === undefined ? [] : [amount('cards.debit.newDailyLimit', card.currentLimit)],
    credit: [
      amount('cards.credit.available', card.available),
      amount('cards.credit.limit', card.limit),
      amount('cards.credit.used', card.usedBalance),
      percentage('cards.credit.interestRate', card.interestRate),
      percentage('cards.credit.paymentOption', card.paymentOption),
    ],
    prePaid: [
      amount('cards.prePaid.balance', card.balance),
      amount('cards.prePaid.amount', card.lastChargeAmount),
      day('cards.prePaid.date', card.lastChargeDate),
    ],
  }
  return [
    text('cards.details.name', card.name),
    text('cards.details.account', card.accountNumber),
    text('cards.details.holderName', card.holderName),
    day('cards.details.expiration', card.expiryDate),
    ...ofType[cardType],
    text('cards.details.state', card.situation),
  ]
}
