import { AppApiFp } from '@/api/groups/app'
import { RequiredError } from '@/api/runtime'
import type { AppThunk } from '@/reducers/hooks'
import { getLanguage } from '@/reducers/locales'
import { getApiParams } from '@/reducers/system'
import { normalizer } from './normalizer'
import { GET_CONTACTS } from './types'

export const getContacts = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const params = getApiParams(getState())
  return dispatch({
    type: GET_CONTACTS.DEFAULT,
    request: params
      ? AppApiFp().getBankContacts(params.channel, getLanguage(getState()))
      : Promise.reject(new RequiredError('channel', 'getBankContacts')),
    onSuccess: normalizer.contacts,
  })
}
