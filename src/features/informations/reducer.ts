import { createReducer } from '@reduxjs/toolkit'
import type { InformationImage } from '@/api/records/informations'
import type { Fulfilled } from '@/api/requestAction'
import { GET_ADS_IMAGES, GET_ONBOARD_IMAGES, type PictureKind, type Pictures } from './types'

/** What the bank publishes. It is nobody's own, so it outlives a logout. */
type Informations = {
  entities: Record<PictureKind, Record<string, InformationImage>>
  result: Record<PictureKind, InformationImage['id'][]>
}

const initialState: Informations = { entities: { onboard: {}, ads: {} }, result: { onboard: [], ads: [] } }

const replace =
  (kind: PictureKind) =>
  (state: Informations, { payload }: Fulfilled<Pictures>) => {
    state.entities[kind] = payload.entities[kind] ?? {}
    state.result[kind] = payload.result
  }

export const informationsReducer = createReducer(initialState, builder => {
  builder.addCase(GET_ONBOARD_IMAGES.FULFILLED, replace('onboard')).addCase(GET_ADS_IMAGES.FULFILLED, replace('ads'))
})
