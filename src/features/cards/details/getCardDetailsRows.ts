import type { IntlShape } from 'react-intl'
import type { CardType } from '@/api/records/cards'
import type { DetailRow } from '@/features/accounts/details/DetailRows'
import type { MessageId } from '@/i18n/messages'
import { formatDay, formatRate, rateText, shortenCurrencyValue } from '@/utils/formatters'
import type { StoredCard } from '../types'

export function getCardDetailsRows(card: StoredCard, cardType: CardType, intl: IntlShape): DetailRow[] {
  const { details = {} } = card
  const text = (labelId: MessageId, value?: string) => ({ labelId, value: value || '-' })
  const day = (labelId: MessageId, date?: string) => text(labelId, formatDay(date, intl))
  const amount = (labelId: MessageId, value?: number) =>
    text(labelId, value === undefined ? '' : shortenCurrencyValue(value, intl))

  const ofType = {
    debit: details.currentLimit === undefined ? [] : [amount('cards.debit.newDailyLimit', details.currentLimit)],
    credit: [
      amount('cards.credit.available', details.available),
      amount('cards.credit.limit', details.limit),
      amount('cards.credit.used', details.usedBalance),
      text('cards.credit.interestRate', rateText(details.interestRate)),
      text('cards.credit.paymentOption', formatRate(details.paymentOption, intl)),
    ],
    prePaid: [
      amount('cards.prePaid.balance', details.balance),
      amount('cards.prePaid.amount', details.lastChargeAmount),
      day('cards.prePaid.date', details.lastChargeDate),
    ],
  }
  return [
    text('cards.details.name', card.name),
    text('cards.details.account', details.accountNumber),
    text('cards.details.holderName', card.holderName),
    day('cards.details.expiration', card.expiryDate),
    ...ofType[cardType],
    text('cards.details.state', card.situation),
  ]
}
