import { AppApiFp } from '@/api/groups/app'
import { RequiredError } from '@/api/RequiredError'
import type { BankContactsReply } from '@/api/records/contacts'
import type { AppThunk } from '@/reducers/hooks'
import { getApiParams } from '@/reducers/system'
import { normalize } from '@/utils/normalize'
import { type Contacts, GET_CONTACTS } from './types'

export const getContacts = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const params = getApiParams(getState())
  return dispatch({
    type: GET_CONTACTS.DEFAULT,
    request: params
      ? AppApiFp().getBankContacts(params.channel, getState().locales.locale)
      : Promise.reject(new RequiredError('channel', 'getBankContacts')),
    onSuccess({ data }: BankContactsReply): Contacts {
      const contacts = normalize(data?.contacts, 'id')
      const types = normalize(data?.types, 'id')
      return {
        entities: { contacts: contacts.entities, types: types.entities },
        result: { contacts: contacts.result, types: types.result },
      }
    },
  })
}
