import type { IntlShape } from 'react-intl'
import type { CardProductComponent } from '@/api/records/cardRequests'
import type { CardType } from '@/api/records/cards'
import type { RootState } from '@/reducers/root'
import { cardTypes } from '@/utils/businessConstants'
import { formatRounded } from '@/utils/formatters'
import type { Catalogue } from '../types'

/** One component of a product: what can be requested. */
export type CardProductEntry = Pick<CardProductComponent, 'id' | 'description' | 'minLimit' | 'maxLimit'> & {
  type: CardType
  product: string
  image?: string
  params: [label: string, value: string][]
}

const everyday = ['firstAnnuityFree', 'nextAnnuitiesFree', 'contactlessEmission'] as const

const parameterKeys = {
  debit: everyday,
  credit: ['firstAnnuityFree', 'monthlyAccountLimit', 'minLimit', 'maxLimit'],
  prePaid: everyday,
} as const

export const getCatalogue = (state: RootState): Catalogue => state.cards.subscriptions

/** A card type has a tab when there is something in it. */
export const getCardProductsTabConfig = (products: Partial<Record<CardType, string[]>>) =>
  Object.values(cardTypes)
    .filter(type => products[type]?.length)
    .map(type => ({ type }))

function paramsOf(component: CardProductComponent, type: CardType, intl: IntlShape): CardProductEntry['params'] {
  return parameterKeys[type].flatMap(key => {
    const value = component[key]
    if (value === undefined) return []
    const isFlag = typeof value === 'boolean' || value === 0
    const text = isFlag ? intl.formatMessage({ id: value ? 'app.yes' : 'app.no' }) : formatLimit(value, intl)
    return [[intl.formatMessage({ id: `cards.requestCard.${key}` }), text]]
  })
}

export const formatLimit = (limit: number, intl: IntlShape) => formatRounded(limit, intl, { maximumFractionDigits: 2 })

export const entriesOf = ({ entities }: Catalogue, type: CardType, intl: IntlShape): CardProductEntry[] =>
  Object.values(entities[type].product).flatMap(({ id: product, components = [] }) =>
    components.map(component => {
      const { id, description, minLimit, maxLimit, imageId } = component
      const image = entities.productImage[imageId]?.image
      return { type, product, id, description, minLimit, maxLimit, image, params: paramsOf(component, type, intl) }
    }),
  )
