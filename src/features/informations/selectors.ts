import { createSelector } from '@reduxjs/toolkit'
import type { RootState } from '@/reducers/root'
import type { PictureKind } from './types'

const inReplyOrder = (kind: PictureKind) =>
  createSelector([(state: RootState) => state.informations], ({ entities, result }) =>
    result[kind].flatMap(id => entities[kind][id] ?? []),
  )

export const getOnboardImages = inReplyOrder('onboard')
export const getAdsImages = inReplyOrder('ads')
