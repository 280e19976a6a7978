import { createSelector } from '@reduxjs/toolkit'
import type { InstitutionalItem } from '@/api/records/informations'
import type { RootState } from '@/reducers/root'
import { denormalize } from '@/utils/normalize'
import type { IllustratedNews, PictureKind } from './types'

const getInformations = (state: RootState) => state.informations

const inReplyOrder = (kind: PictureKind) =>
  createSelector([getInformations], ({ entities, result }) =>
    denormalize({ entities: entities[kind], result: result[kind] }),
  )

export const getOnboardImages = inReplyOrder('onboard')
export const getAdsImages = inReplyOrder('ads')

export const getInstitutionalPages = createSelector([getInformations], ({ entities, result }) =>
  denormalize<InstitutionalItem>({ entities: entities.institutional, result: result.institutional }),
)

export const getSite = (state: RootState) => getInformations(state).entities.institutional.site ?? ''

export const getIllustratedNews = createSelector([getInformations], ({ entities, result }): IllustratedNews[] =>
  denormalize({ entities: entities.news, result: result.news }).map(item => ({
    ...item,
    image: entities.images[item.imageId ?? '']?.image ?? '',
  })),
)
