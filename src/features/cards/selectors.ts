import type { BankCard, CardType } from '@/api/records/cards'
import type { RootState } from '@/reducers/root'

export const getCard = ({ cards }: RootState, number: string) => cards.entities.cards[number]

const cardTypes = ['debit', 'credit', 'prePaid'] as const satisfies CardType[]

export const getCardType = ({ cards }: RootState, number: string) =>
  cardTypes.find(type => cards.result[type].includes(number))

export const getCardImage = ({ cards: { entities } }: RootState, { component }: Pick<BankCard, 'component'>) =>
  entities.images[component]?.image ?? entities.defaultImage
