/*
 * Builds the settings that the sandbox hands to the application, in groups with separate uses:
 * general settings, start-up data, rules for secret inputs, and names of pictures. The values are
 * plain literals, and `createConfiguration` builds the whole tree anew at each call, so changing
 * one result leaves the next untouched. `remoteText` isn't set here, so `remote` counts until
 * something sets it.
 */
import type { BankConfig, InputInfo, OtpRule } from '../src/api/records/configuration.ts'

/**
 * `remote` is loosely typed: only `api` and `features` must exist, and a misspelt key beside them
 * passes the type check. `startup` and `sensitive` are held to the application's own record types.
 */
export type Configuration = {
  /** What the application reads at every start. `api.baseUrl` is added from the host of the request. */
  remote: { api: object; features: Record<string, unknown> } & Record<string, unknown>
  /** Handed out in place of `remote` when it is set: the way to an unreadable configuration. */
  remoteText?: string
  startup: BankConfig
  /**
   * `Required` makes the optional fields of `OtpRule` compulsory here, so a reader of `otp` needs
   * no fallback.
   */
  sensitive: InputInfo & { otp: Required<OtpRule> }
  /** Names in sandbox/pictures. */
  onboarding: string[]
  ads: string[]
}

/**
 * Some values stand twice with nothing to tie them: `coreVersion` '1102' is also an id in
 * `startup.coreVersions`, and the input types in `startup` recur in `sensitive`.
 */
export const createConfiguration = (): Configuration => ({
  remote: {
    api: { timeout: 30_000, params: { channel: 'INT', coreVersion: '1102' } },
    bank: { name: 'Morv' },
    paginationLimit: 20,
    creditPaginationLimit: 2,
    searchHistoryLimit: 5,
    scheduledPaymentLimit: { amount: 3, unit: 'month' },
    scheduledTransfers: ['internal', 'national', 'SPTR'],
    exchangeRate: {
      types: [
        { name: 'foreign', type: 'C' },
        { name: 'notes', type: 'N' },
      ],
    },
    features: {
      database: true,
      publicExchangeRates: true,
      openBankAccountScreen: true,
      openBankAccountCounterSelection: true,
      scheduledTransfers: true,
      cards: { paymentOption: { enableCurrentMonth: true } },
    },
    minVersion: 1_00_00,
    logLevel: 'error',
    playStoreLink: 'https://example.com/android',
    appStoreLink: 'https://example.com/ios',
  },
  startup: {
    pin: true,
    fingerprint: true,
    currency: 'EUR',
    defaultLanguage: 'PT',
    inputTypes: {
      password: 'alpha-numeric',
      confirmationKey: 'numeric',
      coordinatesCard: 'numeric',
      pin: 'numeric',
      otp: 'numeric',
    },
    coreVersions: [
      { name: 'Lisboa', id: '1102', release: '3.0' },
      { name: 'Porto', id: '9994', release: '3.0' },
    ],
    recoveryContacts: {
      contacts: [
        {
          id: 1,
          order: 1,
          state: true,
          title: 'Apoio ao cliente',
          description: 'Todos os dias, 24 horas',
          contacts: [{ id: 1, type: 1, contact: '+351 210 000 000' }],
        },
      ],
      types: [
        { id: 1, type: 'phone', description: 'Telefone' },
        { id: 2, type: 'email', description: 'E-mail' },
        { id: 3, type: 'others', description: 'Outros' },
      ],
    },
  },
  sensitive: {
    password: { type: 'alpha-numeric', length: { min: 6, max: 10 } },
    confirmationKey: { type: 'numeric', length: { min: 6, max: 10 } },
    coordinatesCard: { type: 'numeric', layout: { rows: 8, columns: 7, cellSize: 3 } },
    otp: { type: 'numeric', length: 5, expiration: 120, emailExpiration: 300, maxTries: 4 },
    otpByEmailAvailable: true,
  },
  onboarding: ['dawn', 'ripples', 'arches'],
  ads: ['growth', 'cards'],
})
