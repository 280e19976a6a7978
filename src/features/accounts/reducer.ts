import { createReducer } from '@reduxjs/toolkit'
import type { AccountType, CustomerAccount } from '@/api/records/accounts'
import type { Fulfilled, Rejected } from '@/api/requestAction'
import type { Welcome } from '@/features/profiles/actions'
import { isLogin, loginUserId } from '@/reducers/authTypes'
import { clear, placeholderSlice } from '@/reducers/clear'
import { removeProfile } from '@/reducers/profiles/actions'
import { WELCOME_PROFILE } from '@/reducers/profiles/types'

type Accounts = {
  /** The account numbers of each type, in the bank's order. */
  result: Record<AccountType, string[]>
  entities: Record<string, CustomerAccount>
  /** Before a login: the saved user whose accounts these are. A welcome reply for anybody else is dropped. */
  welcomed?: string
}

type WelcomeMeta = { userId: string; accountType: AccountType }

const initialState: Accounts = {
  result: { current: [], credit: [], term: [], escrow: [], accounting: [] },
  entities: {},
}

const emptyFor = (userId: string): Accounts => ({ ...initialState, welcomed: userId })

export const accountsReducer = createReducer(initialState, builder => {
  builder
    .addCase(WELCOME_PROFILE.PENDING, (state, { meta }: { type: string; meta: WelcomeMeta }) =>
      meta.userId === state.welcomed ? state : emptyFor(meta.userId),
    )
    .addCase(WELCOME_PROFILE.FULFILLED, (state, { payload, meta }: Fulfilled<Welcome, WelcomeMeta>) => {
      if (meta.userId !== state.welcomed) return
      state.result[meta.accountType] = payload.result.accounts
      state.entities = payload.entities.accounts
    })
    .addCase(WELCOME_PROFILE.REJECTED, (state, { meta }: Rejected<WelcomeMeta>) =>
      meta.userId === state.welcomed ? emptyFor(meta.userId) : state,
    )
    .addCase(removeProfile, (state, { payload }) => (payload === state.welcomed ? initialState : state))
    .addCase(clear, () => initialState)
    .addMatcher(isLogin, (state, login) =>
      loginUserId(login) === state.welcomed ? { ...state, welcomed: undefined } : initialState,
    )
})

export const accountsWebReducer = placeholderSlice(clear)
