import { createReducer } from '@reduxjs/toolkit'
import type { Fulfilled } from '@/api/requestAction'
import { type Contacts, GET_CONTACTS } from './types'

const initialState: Contacts = { entities: { contacts: {}, types: {} }, result: { contacts: [], types: [] } }

export const contactsReducer = createReducer(initialState, builder => {
  builder.addCase(GET_CONTACTS.FULFILLED, (held, { payload }: Fulfilled<Contacts | undefined>) => payload ?? held)
})
