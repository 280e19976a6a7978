import { createReducer } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type { CountriesReply, Country } from '@/api/records/configuration'
import type { Fulfilled } from '@/api/requestAction'

export const GET_COUNTRIES = asyncActionType('GET_COUNTRIES')

export const countriesReducer = createReducer<Country[]>([], builder => {
  builder.addCase(
    GET_COUNTRIES.FULFILLED,
    (_, { payload }: Fulfilled<CountriesReply | undefined>) => payload?.countries ?? [],
  )
})
