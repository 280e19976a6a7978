import type { InformationImage } from '@/api/records/informations'
import type { AppThunk } from '@/reducers/hooks'
import { getApiParams } from '@/reducers/system'
import { screen } from '@/theme/scaling'
import { GET_ADS_IMAGES, GET_ONBOARD_IMAGES, type PictureKind, type Pictures } from './types'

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
      onSuccess(reply: Partial<Record<PictureKind, InformationImage[]>>): Pictures {
        const images = reply[kind] ?? []
        return {
          entities: { [kind]: Object.fromEntries(images.map(image => [image.id, image])) },
          result: images.map(image => image.id),
        }
      },
    })
  }

export const getOnboard = () => getPictures(GET_ONBOARD_IMAGES.DEFAULT, 'onboard')
export const getAds = () => getPictures(GET_ADS_IMAGES.DEFAULT, 'ads')
