import { asyncActionType } from '@/api/asyncActionType'
import { OpenAccountApiFp } from '@/api/groups/openAccount'
import { RequiredError } from '@/api/RequiredError'
import type { AppThunk } from '@/reducers/hooks'
import { getApiParams } from '@/reducers/system'

export const GET_OPEN_ACCOUNT_CONDITIONS = asyncActionType('GET_OPEN_ACCOUNT_CONDITIONS')

export const getOpenAccountConditions = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const params = getApiParams(getState())
  const request = params
    ? OpenAccountApiFp().getOpenAccountTermsAndFiles(getState().locales.locale, params.coreVersion, params.channel)
    : Promise.reject(new RequiredError('coreVersion', 'getOpenAccountTermsAndFiles'))
  return dispatch({ type: GET_OPEN_ACCOUNT_CONDITIONS.DEFAULT, request })
}
