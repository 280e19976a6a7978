import { createReducer } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type { CountriesReply, CountryCode } from '@/api/records/configuration'
import type { Fulfilled } from '@/api/requestAction'
import { having } from '@/utils/normalize'

export const GET_COUNTRIES = asyncActionType('GET_COUNTRIES')

export const countriesReducer = createReducer<CountryCode[]>([], builder => {
  builder.addCase(GET_COUNTRIES.FULFILLED, (_, { payload }: Fulfilled<CountriesReply>) =>
    // No number can be sent under a country without a code.
    having(payload.countries, 'code'),
  )
})
