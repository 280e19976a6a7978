import { createReducer } from '@reduxjs/toolkit'
import type { InformationImage, InstitutionalItem, NewsImage, NewsItem } from '@/api/records/informations'
import type { Fulfilled } from '@/api/requestAction'
import {
  GET_ADS_IMAGES,
  GET_INSTITUTIONAL,
  GET_NEWS,
  GET_ONBOARD_IMAGES,
  type Institutional,
  type News,
  type PictureKind,
  type Pictures,
} from './types'

type Rows = Record<PictureKind, InformationImage> & {
  news: NewsItem
  images: NewsImage
  institutional: InstitutionalItem
}

/** What the bank publishes. It is nobody's own, so it outlives a logout. */
type Informations = {
  entities: { [Kind in keyof Rows]: Record<string, Rows[Kind]> } & {
    /** Beside the pages the address of the bank's own site. */
    institutional: { site?: string }
  }
  result: Record<keyof Rows, string[]>
}

const initialState: Informations = {
  entities: { news: {}, images: {}, institutional: {}, onboard: {}, ads: {} },
  result: { news: [], images: [], institutional: [], onboard: [], ads: [] },
}

const replace =
  (kind: PictureKind) =>
  (state: Informations, { payload }: Fulfilled<Pictures>) => {
    state.entities[kind] = payload.entities[kind] ?? {}
    state.result[kind] = payload.result
  }

export const informationsReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_NEWS.FULFILLED, ({ entities, result }, { payload: { news, images } }: Fulfilled<News>) => {
      entities.news = news.entities
      result.news = news.result
      entities.images = images.entities
      result.images = images.result
    })
    .addCase(
      GET_INSTITUTIONAL.FULFILLED,
      ({ entities, result }, { payload: { institutional, site } }: Fulfilled<Institutional>) => {
        entities.institutional = Object.assign({}, institutional.entities, { site })
        result.institutional = institutional.result
      },
    )
    .addCase(GET_ONBOARD_IMAGES.FULFILLED, replace('onboard'))
    .addCase(GET_ADS_IMAGES.FULFILLED, replace('ads'))
})
