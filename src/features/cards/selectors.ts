import type { BankCard } from '@/api/records/cards'
import type { RootState } from '@/reducers/root'

export const getCard = ({ cards }: RootState, number: string) => cards.entities.cards[number]

export const getCardImage = ({ cards: { entities } }: RootState, { component }: Pick<BankCard, 'component'>) =>
  entities.images[component]?.image ?? entities.defaultImage
