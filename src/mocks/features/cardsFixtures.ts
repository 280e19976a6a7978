import type { CardProductsReply } from '@/api/records/cardRequests'
import { normalizer } from '@/features/cards/normalizer'
import { forEveryCardType } from '@/features/cards/types'
import * as samples from '../replies/cards'

/** `getCardProducts` with the names that the client reads. Without an `id`, all products of a kind would be one. */
export const cardProductsReply: CardProductsReply = {
  ...samples.getCardProducts,
  ...forEveryCardType(type => {
    const { url, products, ...texts } = samples.getCardProducts[type]
    return {
      ...texts,
      infoUrl: url,
      products: products.map(({ product, components }) => ({ id: product, components })),
    }
  }),
}

export const cardsFixtures = {
  getCards: { raw: samples.getCards, normalized: normalizer.cards(samples.getCards) },
  getCardMovements: { raw: samples.getCardMovements, normalized: normalizer.movements(samples.getCardMovements) },
  getCardDetails: { raw: samples.getCardDetails },
  getRecharges: { raw: samples.getRecharges, normalized: normalizer.recharges(samples.getRecharges) },
  getScheduledRecharges: {
    raw: samples.getScheduledRecharges,
    normalized: normalizer.schedules(samples.getScheduledRecharges),
  },
  getCardProducts: { raw: samples.getCardProducts, normalized: normalizer.cardSubscriptionProducts(cardProductsReply) },
  getCardPeriods: { raw: samples.getCardPeriods },
}
