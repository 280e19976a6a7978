import type { MarkersReply } from '@/api/records/branches'
import { normalize } from '@/utils/normalize'
import type { Markers } from './types'

function tableOf<Row extends { id: unknown }>(rows: readonly Row[] | undefined) {
  const { result, entities } = normalize(rows, 'id')
  return { items: result, entities }
}

export const normalizer = {
  markers: ({ markers: { list, types, cities } }: MarkersReply): Markers => ({
    markers: tableOf(list),
    types: tableOf(types),
    cities,
  }),
}
