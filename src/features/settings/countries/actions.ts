import { AppApiFp } from '@/api/groups/app'
import type { RequestAction } from '@/api/requestAction'
import { GET_COUNTRIES } from './reducer'

export const getCountries = (): RequestAction => ({
  type: GET_COUNTRIES.DEFAULT,
  request: AppApiFp().getCountryCodes(),
})
