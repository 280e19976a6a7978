import { createReducer } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type { BankConfig, InputInfo, SecretRule } from '@/api/records/configuration'
import type { Fulfilled } from '@/api/requestAction'
import { clear } from './clear'

export const GET_BANK_CONFIG = asyncActionType('GET_BANK_CONFIG')
export const GET_SENSITIVE_INFO = asyncActionType('GET_SENSITIVE_INFO')

export type Bank = BankConfig & {
  inputInfo: InputInfo
  /** The configuration could not be loaded, so the next login asks for it first. */
  retryStartup?: boolean
}

const anySecret: SecretRule = { type: 'alpha-numeric-special', length: { min: 0, max: 99 } }

const completed = (rule?: SecretRule) => ({ ...anySecret, ...rule, length: { ...anySecret.length, ...rule?.length } })

/** One without an id could be chosen but not logged in to. And whatever else the bank sends there keeps nobody out. */
const databasesOf = ({ coreVersions }: Partial<BankConfig>) =>
  Array.isArray(coreVersions) ? coreVersions.filter(database => database?.id) : undefined

const initialState: Bank = {
  pin: false,
  fingerprint: false,
  currency: '',
  inputTypes: {
    password: 'alpha-numeric-special',
    confirmationKey: 'alpha-numeric-special',
    coordinatesCard: 'alpha-numeric-special',
    pin: 'numeric',
    otp: 'numeric',
  },
  coreVersions: [],
  inputInfo: { password: anySecret, confirmationKey: anySecret, coordinatesCard: {} },
}

export const bankReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_BANK_CONFIG.FULFILLED, (state, { payload }: Fulfilled<Partial<BankConfig>>) => ({
      ...state,
      ...payload,
      inputTypes: { ...state.inputTypes, ...payload.inputTypes },
      coreVersions: databasesOf(payload) ?? state.coreVersions,
      retryStartup: false,
    }))
    .addCase(GET_BANK_CONFIG.REJECTED, state => ({ ...state, retryStartup: true }))
    .addCase(GET_SENSITIVE_INFO.FULFILLED, (state, { payload }: Fulfilled<Partial<InputInfo>>) => {
      // Over the defaults, not over the last rules: a bank without confirmation keys sends no rule for them.
      const { password, confirmationKey, ...rest } = payload
      state.inputInfo = {
        ...initialState.inputInfo,
        ...rest,
        password: completed(password),
        confirmationKey: completed(confirmationKey),
      }
    })
    .addCase(clear, state => ({ ...state, inputInfo: initialState.inputInfo }))
})
