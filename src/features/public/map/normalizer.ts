/*
 * Turns the lists of a markers reply into tables of ids and entities, the shape that the reducer
 * stores. The cities pass through as they are.
 */
import type { MarkersReply } from '@/api/records/branches'
import { denormalize, normalize } from '@/utils/normalize'
import type { Markers, Table } from './types'

function tableOf<Row extends { id: unknown }>(rows: readonly Row[] | undefined): Table<Row> {
  const table = normalize(rows, 'id')
  // The ids are read back from the table and not from the rows, so `items` follows what the table
  // really holds.
  return { items: denormalize(table).map(({ id }) => id), entities: table.entities }
}

export const normalizer = {
  markers: ({ markers: { list, types, cities } }: MarkersReply): Markers => ({
    markers: tableOf(list),
    types: tableOf(types),
    cities,
  }),
}
