import { AppApiFp } from '@/api/groups/app'
import type { AppThunk } from '@/reducers/hooks'
import { getLanguage } from '@/reducers/locales'
import { getApiParams } from '@/reducers/system'
import { normalizer } from './normalizer'
import { GET_CONTACTS } from './types'

export const getContacts =
  ({ channel, contactType }: { channel?: string; contactType?: string } = {}): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const state = getState()
    return dispatch({
      type: GET_CONTACTS.DEFAULT,
      request: AppApiFp().getBankContacts(channel ?? getApiParams(state)?.channel, getLanguage(state), contactType),
      onSuccess: normalizer.contacts,
    })
  }
