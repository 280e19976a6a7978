import { asyncActionType } from '@/api/asyncActionType'
import type { InformationImage } from '@/api/records/informations'

export const GET_ONBOARD_IMAGES = asyncActionType('GET_ONBOARD_IMAGES')
export const GET_ADS_IMAGES = asyncActionType('GET_ADS_IMAGES')

export type PictureKind = 'onboard' | 'ads'

export type Pictures = {
  entities: Partial<Record<PictureKind, Record<string, InformationImage>>>
  result: InformationImage['id'][]
}
