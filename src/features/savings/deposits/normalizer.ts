import type { TermDepositProductsReply } from '@/api/records/termDeposits'
import { denormalize, having, normalize } from '@/utils/normalize'
import type { Catalogue } from './types'

/** One without a name goes by its id. */
const usable = <Offer extends { id: string; name: string }>(offers: Offer[] | undefined) =>
  having(offers, 'id').map(offer => ({ ...offer, name: offer.name || offer.id }))

export const normalizer = {
  getTermAccount(reply: TermDepositProductsReply): Catalogue {
    const products = usable(reply.products).map(product => ({
      ...product,
      components: denormalize(normalize(usable(product.components), 'id')),
    }))
    const { entities, result } = normalize(products, 'id')
    return { entities: { product: entities }, result }
  },
}
