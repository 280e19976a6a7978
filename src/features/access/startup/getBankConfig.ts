import { AppApiFp } from '@/api/groups/app'
import type { Language } from '@/api/records/configuration'
import { RequiredError } from '@/api/runtime'
import { GET_BANK_CONFIG } from '@/reducers/bank'
import type { AppThunk } from '@/reducers/hooks'
import { getApiParams } from '@/reducers/system'

/** Of the given database, else of the configured one. From then on every request names that database. */
export const getBankConfig =
  (language?: Language, databaseId?: string): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const params = getApiParams(getState())
    const database = databaseId ?? params?.coreVersion
    const request =
      params && database !== undefined
        ? AppApiFp().appUserConfig(database, params.channel, language)
        : Promise.reject(new RequiredError('coreVersion', 'appUserConfig'))
    return dispatch({ type: GET_BANK_CONFIG.DEFAULT, request, meta: { database } })
  }
