import type {
  PaymentCategoriesReply,
  PaymentEntitiesReply,
  PaymentProductsReply,
  PaymentValuesReply,
} from '@/api/records/payments'
import { having, normalize, withTexts } from '@/utils/normalize'

export const normalizer = {
  entities({ entities, defaultImage }: Partial<PaymentEntitiesReply>) {
    const { entities: table, result } = normalize(entities?.map(withTexts), 'id')
    return { entities: { entities: table }, result, defaultImage }
  },
  products({ products }: Partial<PaymentProductsReply>) {
    const { entities: table, result } = normalize(products?.map(withTexts), 'code')
    return { entities: { product: result.length > 0 ? table : undefined }, result }
  },
  /** A category is asked for by its name, so one without a name can't be offered. */
  categories: ({ categories }: Partial<PaymentCategoriesReply>): PaymentCategoriesReply => ({
    categories: having(categories, 'name'),
  }),
  values: ({ values = [] }: Partial<PaymentValuesReply>): PaymentValuesReply => ({ values }),
  /** No request asks for past payments; only their sample is read. */
  history<Payment extends { id: string }>(payments: Payment[]) {
    const { entities: history, result } = normalize(payments, 'id')
    return { entities: { history }, result }
  },
}

export type EntityTable = ReturnType<typeof normalizer.entities>
export type ProductTable = ReturnType<typeof normalizer.products>
