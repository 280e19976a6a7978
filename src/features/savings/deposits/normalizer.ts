import type { TermDepositProductsReply } from '@/api/records/termDeposits'
import { having, normalize } from '@/utils/normalize'
import type { Catalogue } from './types'

/** One without a name goes by its id. */
const usable = <Offer extends { id: string; name: string }>(offers: Offer[] | undefined) =>
  having(offers, 'id').map(offer => ({ ...offer, name: offer.name || offer.id }))

export const normalizer = {
  getTermAccount(reply: TermDepositProductsReply): Catalogue {
    const products = usable(reply.products).map(each => ({
      ...each,
      components: usable(each.components),
    }))
    const listed = products.map(product => ({ ...product, components: normalize(product.components, 'id').result }))
    const components = products.flatMap(product => product.components)
    const { entities, result } = normalize(listed, 'id')
    return { entities: { product: entities, component: normalize(components, 'id').entities }, result }
  },
}
