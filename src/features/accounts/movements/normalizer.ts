import type { AccountMovement, MovementPage } from '@/api/records/movements'
import { idOrContent, normalize } from '@/utils/normalize'
import type { Movement } from './types'

const toMovement = ({ category, subcategory, ...movement }: AccountMovement): Movement => ({
  ...movement,
  category: category?.id,
  subcategory: subcategory?.id,
})

export const normalizer = {
  movements: ({ movements, offset }: MovementPage) => ({
    ...normalize(movements?.map(toMovement), idOrContent('id')),
    offset,
  }),
}
