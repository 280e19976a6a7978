import type { TermDepositProductsReply } from '@/api/records/termDeposits'
import { normalize } from '@/utils/normalize'
import { withoutNulls } from '@/utils/withoutNulls'
import type { Catalogue } from './types'

export const normalizer = {
  getTermAccount(reply: TermDepositProductsReply): Catalogue {
    const { products = [] } = withoutNulls(reply)
    const listed = products.map(product => ({ ...product, components: normalize(product.components, 'id').result }))
    const components = products.flatMap(product => product.components ?? [])
    const { entities, result } = normalize(listed, 'id')
    return { entities: { product: entities, component: normalize(components, 'id').entities }, result }
  },
}
