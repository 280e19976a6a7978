import type {
  PaymentCategoriesReply,
  PaymentEntitiesReply,
  PaymentProductsReply,
  PaymentValuesReply,
} from '@/api/records/payments'
import { normalize } from '@/utils/normalize'
import { withoutNulls } from '@/utils/withoutNulls'

export const normalizer = {
  entities(reply: Partial<PaymentEntitiesReply>) {
    const { entities, defaultImage } = withoutNulls(reply)
    const { entities: table, result } = normalize(entities, 'id')
    return { entities: { entities: table }, result, defaultImage }
  },
  products(reply: Partial<PaymentProductsReply>) {
    const { entities: table, result } = normalize(withoutNulls(reply).products, 'code')
    return { entities: { product: result.length > 0 ? table : undefined }, result }
  },
  /** A category is asked for by its name, so one without a name can't be offered. */
  categories: (reply: Partial<PaymentCategoriesReply>): PaymentCategoriesReply => ({
    categories: (withoutNulls(reply).categories ?? []).filter(({ name }) => name),
  }),
  values: (reply: Partial<PaymentValuesReply>): PaymentValuesReply => ({ values: withoutNulls(reply).values ?? [] }),
  /** No request asks for past payments; only their sample is read. */
  history<Payment extends { id: string }>(payments: Payment[]) {
    const { entities: history, result } = normalize(payments, 'id')
    return { entities: { history }, result }
  },
}

export type EntityTable = ReturnType<typeof normalizer.entities>
export type ProductTable = ReturnType<typeof normalizer.products>
