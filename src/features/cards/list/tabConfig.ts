/*
 * Groups card ids by type for the tabs, and turns such groups into titled list sections narrowed
 * by a search text.
 */
import type { BankCard, CardType } from '@/api/records/cards'
import { cardTypes } from '@/utils/businessConstants'

export type CardsOfType = { type: CardType; cardIds: string[] }

/**
 * The order is that of `cardTypes`. `numbers` needs an array for each type, even an empty one, as
 * `length` is read from it.
 */
export const getCardsTabConfig = (numbers: Record<CardType, string[]>): CardsOfType[] =>
  Object.values(cardTypes)
    .map(type => ({ type, cardIds: numbers[type] }))
    .filter(({ cardIds }) => cardIds.length > 0)

/** The sections of the cards whose name or masked number holds the text. */
export function getData(config: CardsOfType[], cards: Record<string, BankCard>, search: string) {
  const text = search.toLowerCase()
  const matches = ({ name = '', primaryAccountNumber = '' }: Partial<BankCard>) =>
    primaryAccountNumber.includes(text) || name.toLowerCase().includes(text)
  // An id without a stored card adds nothing, since `flatMap` flattens the empty array away.
  return config
    .map(({ type, cardIds }) => ({ title: type, data: cardIds.flatMap(id => cards[id] ?? []).filter(matches) }))
    .filter(({ data }) => data.length > 0)
}
