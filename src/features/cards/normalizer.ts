/*
 * Splits the replies about cards into `entities` and `result`, so that lists can refer to records
 * by key. The page methods also carry the reply's `offset` along, from which the next page is
 * asked for. `details` differs: it merges a later reply into one stored card.
 */
import type { CardProductsReply } from '@/api/records/cardRequests'
import type { CardMovementsPage, CardsReply } from '@/api/records/cards'
import type { PrepaidChargesPage, RechargeSchedulesPage } from '@/api/records/recharges'
import { idOrContent, normalize } from '@/utils/normalize'
import { type BankCardDetails, type CardList, type Catalogue, forEveryCardType, type StoredCard } from './types'

export const normalizer = {
  cards(reply: CardsReply): CardList {
    // Each type is normalized apart to keep its own list of numbers, while the cards share one map
    // below. A number that stands in two lists has a single entity there: by the order of the
    // spreads, prePaid wins over credit and credit over debit.
    const lists = forEveryCardType(type => normalize(reply[type], 'number'))
    const images = normalize(reply.cardImages, 'component')
    return {
      entities: {
        cards: { ...lists.debit.entities, ...lists.credit.entities, ...lists.prePaid.entities },
        images: images.entities,
        defaultImage: reply.defaultImage,
      },
      result: { ...forEveryCardType(type => lists[type].result), images: images.result },
    }
  },

  /** What both replies tell of a card goes by this later one. The number stays: the card is known by it. */
  details: (card: StoredCard, details: BankCardDetails): StoredCard => ({
    ...card,
    name: details.name || card.name,
    holderName: details.holderName || card.holderName,
    expiryDate: details.expiryDate || card.expiryDate,
    situation: details.situation || card.situation,
    details,
  }),

  movements: ({ movements, offset }: CardMovementsPage) => ({ ...normalize(movements, idOrContent('id')), offset }),

  recharges: ({ charges, offset }: PrepaidChargesPage) => ({
    ...normalize(charges, idOrContent('documentNumber')),
    offset,
  }),

  schedules: ({ schedules, offset }: RechargeSchedulesPage) => ({ ...normalize(schedules, 'documentNumber'), offset }),

  cardSubscriptionProducts(reply: CardProductsReply): Catalogue {
    // The reply may lack a type. Spreading it into the result below then adds nothing, and
    // `products` is still set.
    const products = forEveryCardType(type => normalize(reply[type]?.products, 'id'))
    const branches = normalize(reply.branches, 'code')
    const images = normalize(reply.images, 'imageId')
    const entities = normalize(reply.entities, 'number')
    // `products` has to follow the spread of the reply, or the raw products would replace the
    // normalized ones.
    return {
      entities: {
        ...forEveryCardType(type => ({ product: products[type].entities })),
        branch: branches.entities,
        productImage: images.entities,
        entities: entities.entities,
      },
      result: {
        ...forEveryCardType(type => ({ ...reply[type], products: products[type].result })),
        branch: branches.result,
        images: images.result,
        entities: entities.result,
      },
    }
  },
}
