import { appOperations } from '@/api/groups/app'
import type { Operation } from '@/api/operation'
import { plainRequest } from '@/api/plainRequest'
import type { ApiParams } from '@/api/records/configuration'
import type { AppThunk } from '@/reducers/hooks'
import { getLanguage } from '@/reducers/locales'
import { getApiParams } from '@/reducers/system'
import { screen } from '@/theme/scaling'
import { normalizer } from './normalizer'
import { GET_ADS_IMAGES, GET_INSTITUTIONAL, GET_NEWS, GET_ONBOARD_IMAGES, type PictureKind } from './types'

const getTexts =
  <Reply>(type: string, operation: Operation, onSuccess: (reply: Reply) => unknown) =>
  (given?: Partial<ApiParams>): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const params = { ...getApiParams(getState()), ...given, language: getLanguage(getState()) }
    return dispatch({ type, request: plainRequest(operation, { params }), onSuccess })
  }

export const getNews = getTexts(GET_NEWS.DEFAULT, appOperations.getNews, normalizer.news)

export const getInstitutional = getTexts(
  GET_INSTITUTIONAL.DEFAULT,
  appOperations.getInstitutional,
  normalizer.institutional,
)

/** Asks for pictures that fill this screen, unless a size is given, in the customer's language. */
const getPictures =
  (type: string, operation: Operation, kind: PictureKind) =>
  (given?: { width?: number; height?: number; channel?: string }): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const params = {
      width: Math.round(screen.width * screen.scale),
      height: Math.round(screen.height * screen.scale),
      channel: getApiParams(getState())?.channel,
      ...given,
      language: getLanguage(getState()),
    }
    return dispatch({
      type,
      request: plainRequest(operation, { params }),
      onSuccess: normalizer[kind],
    })
  }

export const getOnboard = getPictures(GET_ONBOARD_IMAGES.DEFAULT, appOperations.getOnboard, 'onboard')
export const getAds = getPictures(GET_ADS_IMAGES.DEFAULT, appOperations.getAds, 'ads')
