import type { AppThunk } from '@/reducers/hooks'
import { getApiParams } from '@/reducers/system'
import { screen } from '@/theme/scaling'
import { normalizer } from './normalizer'
import { GET_ADS_IMAGES, GET_INSTITUTIONAL, GET_NEWS, GET_ONBOARD_IMAGES, type PictureKind } from './types'

const getTexts =
  <Reply>(type: string, kind: string, onSuccess: (reply: Reply) => unknown): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const params = { ...getApiParams(getState()), language: getState().locales.locale }
    return dispatch({ type, request: { url: `app/configuration/${kind}`, method: 'GET', params }, onSuccess })
  }

export const getNews = () => getTexts(GET_NEWS.DEFAULT, 'news', normalizer.news)

export const getInstitutional = () => getTexts(GET_INSTITUTIONAL.DEFAULT, 'institutional', normalizer.institutional)

/** Asks for pictures that fill this screen, in the customer's language. */
const getPictures =
  (type: string, kind: PictureKind): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const params = {
      width: Math.round(screen.width * screen.scale),
      height: Math.round(screen.height * screen.scale),
      channel: getApiParams(getState())?.channel,
      language: getState().locales.locale,
    }
    return dispatch({
      type,
      request: { url: `app/configuration/information/${kind}`, method: 'GET', params },
      onSuccess: normalizer[kind],
    })
  }

export const getOnboard = () => getPictures(GET_ONBOARD_IMAGES.DEFAULT, 'onboard')
export const getAds = () => getPictures(GET_ADS_IMAGES.DEFAULT, 'ads')
