import type { BankCard } from '@/api/records/cards'
import type { RootState } from '@/reducers/root'

export const getCard = ({ cards }: RootState, number: string) => cards.entities.cards[number]

/** None once an order may have changed them: a summary that is still open must not say what held before. */
export const getHeldDetails = (state: RootState, { number }: Pick<BankCard, 'number'>) =>
  getCard(state, number)?.details

export const getCardImage = ({ cards: { entities } }: RootState, { component }: Pick<BankCard, 'component'>) =>
  entities.images[component]?.image ?? entities.defaultImage
