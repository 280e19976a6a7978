import { normalizer } from '@/features/cards/normalizer'
import * as samples from '../replies/cards'

export const cardsFixtures = {
  getCards: { raw: samples.getCards, normalized: normalizer.cards(samples.getCards) },
  getCardMovements: { raw: samples.getCardMovements, normalized: normalizer.movements(samples.getCardMovements) },
  getCardDetails: { raw: samples.getCardDetails },
  getRecharges: { raw: samples.getRecharges, normalized: normalizer.recharges(samples.getRecharges) },
  getScheduledRecharges: {
    raw: samples.getScheduledRecharges,
    normalized: normalizer.schedules(samples.getScheduledRecharges),
  },
  getCardProducts: { raw: samples.getCardProducts },
  getCardPeriods: { raw: samples.getCardPeriods },
}
