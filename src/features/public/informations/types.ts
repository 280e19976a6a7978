import { asyncActionType } from '@/api/asyncActionType'
import type { InformationImage, InstitutionalItem, NewsImage, NewsItem } from '@/api/records/informations'
import type { Normalized } from '@/utils/normalize'

export const GET_NEWS = asyncActionType('GET_NEWS')
export const GET_INSTITUTIONAL = asyncActionType('GET_INSTITUTIONAL')
export const GET_ONBOARD_IMAGES = asyncActionType('GET_ONBOARD_IMAGES')
export const GET_ADS_IMAGES = asyncActionType('GET_ADS_IMAGES')

export type PictureKind = 'onboard' | 'ads'

export type Pictures = {
  entities: Partial<Record<PictureKind, Record<string, InformationImage>>>
  result: string[]
}

export type News = { news: Normalized<NewsItem>; images: Normalized<NewsImage> }

export type Institutional = { institutional: Normalized<InstitutionalItem>; site: string }

/** `image` is empty for an item without a picture. */
export type IllustratedNews = NewsItem & { image: string }
