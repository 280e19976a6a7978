/*
 * Builds the demo customers with what the bank keeps about them, and lists their credentials as
 * text. Each record is put together by spreading: credentials first, then the defaults of a new
 * customer, then its own values and books, so a later key replaces an earlier one. The records are
 * live state: a transfer finds its accounts through them, changes balances and movements in place,
 * and leaves in `scheduledTransfers` what doesn't run today.
 */
import type { ConfirmationType } from '../src/api/records/confirmation.ts'
import type { Contract } from '../src/api/records/login.ts'
import type { ProfileDetails, UserPermission } from '../src/api/records/users.ts'
import { type Books, corporateBooks, privateBooks } from './books.ts'
import type { PendingTransfer, Transfer } from './clearing.ts'
import { corporatePermissions, privatePermissions } from './permissions.ts'
import { corporateSchedule, privateSchedule } from './schedules.ts'
import { earlierWithdrawals, type Withdrawal } from './subjects/cardless.ts'
import { corporateChecks, privateChecks, type Run } from './subjects/checks.ts'
import { corporateSavedOperations, privateSavedOperations, type SavedOperation } from './subjects/frequentOperations.ts'
import { waitingTransfers } from './subjects/pendingOperations.ts'
import { privateSavings, type Savings } from './subjects/savings.ts'

/**
 * `Books` brings in the accounts and the movements by account number. A movement and its account's
 * balance must change together, which `enter` in the ledger sees to.
 */
export type Customer = Books & {
  username: string
  /**
   * A payee at this bank sees this name: `execute` writes it as the counterpart and into the
   * default description of the credit. `details.name` is a separate text and may differ.
   */
  name: string
  /**
   * The permissions, confirmation types and books aren't derived from this. `createCustomers` sets
   * them beside it, so a change of contract means changing them too.
   */
  contract: Contract
  password: string
  passwordExpired: boolean
  confirmationKey: string
  confirmationKeyExpired: boolean
  /** Empty until the customer sets one up. */
  pin: string
  /** What the bank asks for before a transaction, in order. With none it acts at once. */
  confirmationTypes: ConfirmationType[]
  /** In milliseconds. */
  sessionTimeout: number
  /**
   * A full ISO time in UTC, unlike the bare "YYYY-MM-DD" days that transfers are compared by.
   */
  lastLogin: string
  photo: string
  showPreLoginBalance: boolean
  /** Public keys by device id. */
  devices: Record<string, string>
  permissions: UserPermission[]
  /** Newest first. */
  withdrawals: Withdrawal[]
  savedOperations: SavedOperation[]
  /**
   * `execute` appends here any recurring transfer, and any other whose next date is later than the
   * bank's today.
   */
  scheduledTransfers: Transfer[]
  pendingTransfers: PendingTransfer[]
  /** None before the first goal. */
  savings?: Savings
  /** By account number, newest first. */
  checks: Record<string, Run[]>
  details: ProfileDetails
}

export const demoCredentials = {
  ana: { username: 'ana', password: 'sandbox1', confirmationKey: '1234567' },
  moinho: { username: 'moinho', password: 'sandbox2', confirmationKey: '7654321' },
}

/**
 * Follows the keys above: a new entry there fails the type check until `createCustomers` returns a
 * customer for it.
 */
export type Username = keyof typeof demoCredentials

/**
 * A function rather than a constant, so that each customer gets a `devices` object and a
 * `pendingTransfers` list of its own. The last login is 26 hours before the call by the machine's
 * clock, not the bank's movable one, and the session timeout comes to 600,000 ms.
 */
const newcomer = () => ({
  passwordExpired: false,
  confirmationKeyExpired: false,
  pin: '',
  sessionTimeout: 10 * 60_000,
  lastLogin: new Date(Date.now() - 26 * 3_600_000).toISOString(),
  photo: '',
  showPreLoginBalance: false,
  devices: {},
  pendingTransfers: [],
})

/**
 * The spread of `newcomer()` has to stay above the customer's own values: the company's
 * `pendingTransfers` replaces the empty list from there, and would be lost the other way round.
 * The company has no `savings` key at all, so readers must expect undefined. The permission lists
 * are shared constants, not copies, so a change to one in place would show in every later result
 * too.
 */
export const createCustomers = (): Record<Username, Customer> => ({
  ana: {
    ...demoCredentials.ana,
    ...newcomer(),
    name: 'Ana Ribeiro',
    contract: 'private',
    confirmationTypes: ['confirmationKey'],
    permissions: privatePermissions,
    savedOperations: privateSavedOperations(),
    ...privateBooks(),
    scheduledTransfers: privateSchedule(),
    savings: privateSavings(),
    checks: privateChecks(),
    withdrawals: earlierWithdrawals('4100101'),
    details: {
      name: 'Ana Sofia Ribeiro',
      email: 'ana.ribeiro@example.com',
      phone: '351 910000001',
      phoneForSms: '351 910000001',
      observations: '',
      receivesEmail: true,
      receivesSMS: false,
      birthDate: '1988-04-17',
      nationality: 'Portuguesa',
      placeOfBirth: 'Coimbra',
      civilStatus: 'Casada',
      address1: 'Rua das Amendoeiras, 24, 3.º Esq.',
      address2: '1200-000 Lisboa',
      identification: {
        document: 'Cartão de Cidadão',
        number: '10000001',
        issueLocation: 'Lisboa',
        issueDate: '2022-03-08',
        expirationDate: '2032-03-08',
      },
      fiscalIdentification: { document: 'NIF', number: '200000004' },
    },
  },
  moinho: {
    ...demoCredentials.moinho,
    ...newcomer(),
    name: 'Moinho Novo, Lda.',
    contract: 'corporate',
    confirmationTypes: ['coordinatesCard', 'otp'],
    permissions: corporatePermissions,
    savedOperations: corporateSavedOperations(),
    ...corporateBooks(),
    scheduledTransfers: corporateSchedule(),
    checks: corporateChecks(),
    pendingTransfers: waitingTransfers(),
    withdrawals: [],
    details: {
      name: 'Moinho Novo, Lda.',
      email: 'tesouraria@example.com',
      phone: '351 220000002',
      phoneForSms: '351 910000002',
      observations: '',
      receivesEmail: true,
      receivesSMS: true,
      fiscalIdentification: { document: 'NIPC', number: '500000000' },
      address1: 'Avenida do Farol, 180',
      address2: 'Armazém 4',
      zipCode: '4450-000',
      zipCodeCity: 'Matosinhos',
      constitutionDate: '2009-09-21',
      headquartersOrDomicile: 'Matosinhos',
      companyTypeDescription: 'Sociedade por quotas',
      shareCapitalValue: 250000,
      shareCapitalCurrency: 'EUR',
      billingVolumeValue: 3200000,
      billingVolumeCurrency: 'EUR',
      billingVolumeYear: '2025',
      registrationNumber: '500000000',
      conservatory: 'Porto',
      officialPublicationNumber: '184',
      residenceCodeDescription: 'Residente',
      sectorCodeDescription: 'Sociedades não financeiras',
      countryCodeDescription: 'Portugal',
      bondWithOtherCompaniesDescription: 'Independente',
      firstEconomicActivityDescription: 'Conservas de peixe',
      secondEconomicActivityDescription: 'Comércio por grosso',
    },
  },
})

/**
 * Shows the values as they are at the time of the call. `padEnd(10)` aligns the columns: "private"
 * gets three spaces, while a text of over ten characters is kept whole and shifts the rest of its
 * line.
 */
export const describeCustomers = (customers: Record<Username, Customer>) =>
  Object.values(customers)
    .map(
      ({ contract, username, password, confirmationKey }) =>
        `  ${contract.padEnd(10)} user ${username.padEnd(10)} password ${password.padEnd(10)} confirmation key ${confirmationKey}`,
    )
    .join('\n')
