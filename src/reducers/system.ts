import { createAction, createReducer } from '@reduxjs/toolkit'
import type { ApiParams } from '@/api/records/configuration'
import type { ExchangeRateType } from '@/api/records/exchangeRates'
import type { Fulfilled } from '@/api/requestAction'
import type { LogLevel, TimePeriod } from '@/utils/constants'
import { GET_BANK_CONFIG } from './bank'
import type { RootState } from './root'

/** The JSON value "config" of the remote configuration; empty when it could not be read. */
export type RemoteConfig = {
  api?: { baseUrl?: string; timeout?: number; params?: ApiParams }
  paginationLimit?: number
  creditPaginationLimit?: number
  searchHistoryLimit?: number
  scheduledPaymentLimit?: { amount?: number; unit?: TimePeriod }
  exchangeRate?: { types?: ExchangeRateType[] }
  bank?: { name: string }
  features?: Record<string, unknown>
  minVersion?: number
  logLevel?: LogLevel
  playStoreLink?: string
  appStoreLink?: string
  servicePayments?: string[]
  scheduledTransfers?: string[]
  prepaidCardOperations?: { component: string }
}

export type SystemSpecs = {
  /** Absent while nobody has looked for a sensor. */
  biometrics?: { available: true; type: string } | { available: false; error?: string }
  config: RemoteConfig
}

export const setSystemSpecs = createAction<SystemSpecs>('SET_SYSTEM_SPECS')

type ConfigMeta = { database: string } | undefined

const initialState: SystemSpecs = { biometrics: { available: false }, config: {} }

export const systemSpecsReducer = createReducer(initialState, builder => {
  builder
    .addCase(setSystemSpecs, (_, { payload }) => payload)
    .addCase(GET_BANK_CONFIG.FULFILLED, ({ config }, { meta }: Fulfilled<unknown, ConfigMeta>) => {
      // Every later request names the database whose configuration is in force.
      if (meta && config.api?.params) config.api.params.coreVersion = meta.database
    })
})

export const getApiParams = (state: RootState) => state.system.config.api?.params
export const getPaginationLimit = (state: RootState) => state.system.config.paginationLimit
export const getBank = (state: RootState) => state.system.config.bank

/** Makes a new record at every call: hand `useAppSelector` a `shallowEqual` with it. */
export const getFeatureToggles = (
  { config }: Partial<SystemSpecs>,
  { featureKeys = [] }: { featureKeys?: string[] } = {},
) => Object.fromEntries(featureKeys.map(key => [key, config?.features?.[key]]))
