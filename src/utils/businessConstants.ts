/*
 * Names the fixed strings that stand for kinds, states and actions in the banking screens, with
 * one limit for amounts. The tables are `as const`, so their values keep literal types, and
 * `ValueOf` turns some of them into a union that grows with the table. Code should go through the
 * keys, since a value often differs from its key in case, spelling or both. At run time these are
 * ordinary objects, which nothing here freezes.
 */
import type { ValueOf } from './valueOf'

export const accountTypes = {
  CURRENT: 'current',
  CREDIT: 'credit',
  TERM: 'term',
  ESCROW: 'escrow',
  ACCOUNTING: 'accounting',
  TRANSMISSION: 'transmission',
  SAVINGS: 'savings',
} as const
/**
 * The union of the values, not of the keys: 'current' fits, 'CURRENT' does not.
 */
export type AccountType = ValueOf<typeof accountTypes>

export const withdrawalStatus = {
  ACTIVE: 'active',
  CANCELLED: 'cancelled',
  PENDING: 'pending',
  USED: 'used',
  REFUSED: 'refused',
} as const

/** The kind of customer. */
export const contract = { PRIVATE: 'private', CORPORATE: 'corporate' } as const

/** The outcome of each operation in a bulk approval. */
export const pendingOperationStatus = {
  OPERATION_ERROR: 'error',
  OPERATION_COMPLETE: 'complete',
  OPERATION_PENDINGUSER: 'pendingUser',
  OPERATION_PENDINGBANK: 'pendingBank',
} as const

/**
 * The values are in upper case here, unlike those of the action types below, and comparisons heed
 * case.
 */
export const pendingOperationTypes = { USER: 'USER', PENDING: 'PENDING' } as const
export type PendingOperationType = ValueOf<typeof pendingOperationTypes>

export const pendingOperationActionTypes = { APPROVE: 'approve', REJECT: 'reject' } as const
export type PendingOperationActionType = ValueOf<typeof pendingOperationActionTypes>

export const savingsStatus = { SUSPENDED: 'suspended', ACTIVE: 'active' } as const

/**
 * 'suspended' is also a value of `savingsStatus`, so the string alone does not tell which of the
 * two it belongs to.
 */
export const savingsTransfersStates = {
  NONE: 'none',
  SCHEDULED: 'scheduled',
  SUSPENDED: 'suspended',
  FINISHED: 'finished',
} as const

/** Who bears the charges of an international transfer. */
export const expensesDetailsOptions = { BENEFICIARY: 'BEN', SHARED: 'SHA', OUR: 'OUR' } as const
/**
 * Comes to 'BEN', 'SHA' or 'OUR'; only for the last are key and value the same.
 */
export type ExpensesDetailsOption = ValueOf<typeof expensesDetailsOptions>

export const transferTypes = { INTERNAL: 'internal', NATIONAL: 'national', INTERNATIONAL: 'international' } as const
export type TransferType = ValueOf<typeof transferTypes>

/** When a submitted transfer is carried out. */
export const transferExecutionStatus = {
  PROCESSES_TODAY: 'D',
  NEXT_AVAILABLE_DAY: 'S',
  SCHEDULED_BY_USER: 'F',
} as const
/**
 * Mind the letters: 'S' is the next available day, while a transfer scheduled by the user is 'F'.
 */
export type TransferExecutionStatus = ValueOf<typeof transferExecutionStatus>

export const scheduledNationalTransferTypes = { STANDARD: 'standard', SPTR: 'SPTR', EFT: 'EFT' } as const
/**
 * Mixes cases: 'standard' is in lower case, 'SPTR' and 'EFT' in upper case.
 */
export type ScheduledNationalTransferType = ValueOf<typeof scheduledNationalTransferTypes>

/** The largest amount that any amount field accepts. */
export const zelboLimit = 9_999_999_999_999.99

/** The groups of the integrated position. */
export const patrimonyTypes = { ASSETS: 'assets', LIABILITIES: 'liabilities', OTHER: 'other' } as const

export const dstvServices = {
  DUE_PAYMENT: 'duePayment',
  UPGRADE_DOWNGRADE: 'upgradeDowngrade',
  BOX_OFFICE: 'boxOffice',
} as const
export type DstvService = ValueOf<typeof dstvServices>

/** Whom a pending payment waits for. */
export const pendingStatusTypes = { EXTERNALSERVICE: 'externalService', BANK: 'bank', CLIENT: 'client' } as const

export const accountBalanceTypes = {
  ACCOUNTING: 'accounting',
  AUTHORIZED: 'authorized',
  AVAILABLE: 'available',
  PENDING_CREDIT: 'pendingCredit',
  PENDING_DEBIT: 'pendingDebit',
  OVERDRAFT_LIMIT: 'overdraftLimit',
} as const
/**
 * Values are in camel case, so PENDING_CREDIT is 'pendingCredit'; lowering the key's case would
 * not give it.
 */
export type AccountBalanceType = ValueOf<typeof accountBalanceTypes>

/**
 * 'prePaid' has a capital P inside. 'debit' and 'credit' are also movement types, and 'credit' an
 * account type, so a bare string does not say which table it is from.
 */
export const cardTypes = { DEBIT: 'debit', CREDIT: 'credit', PREPAID: 'prePaid' } as const

/** The ids by which the bank lists what may be done with a card. */
export const cardActions = {
  ACTIVATE: 'activate',
  CANCEL: 'cancel',
  ACTIVATE_SMS: 'activate-sms',
  DEACTIVATE_SMS: 'deactivate-sms',
  CASH_ADVANCE: 'cash-advance',
  LIMIT: 'limit',
  PAYMENT_OPTION: 'payment-option',
  PAYMENT: 'payment',
  RECHARGE_SCHEDULE: 'recharge-schedule',
  RECHARGE: 'recharge',
  PREVIOUS_RECHARGES: 'previous-recharges',
  SCHEDULED_RECHARGES: 'scheduled-recharges',
  RECHARGE_CANCEL: 'recharge-cancel',
  BLOCK: 'block',
  UNBLOCK: 'unblock',
  CHANGE_DAILY_LIMIT: 'change-daily-limit',
} as const
/**
 * Values are hyphenated. 'cancel' and 'recharge-cancel' are separate actions, as are 'limit' and
 * 'change-daily-limit', so match whole ids, not parts of them.
 */
export type CardAction = ValueOf<typeof cardActions>

export const rechargesStatus = {
  APPLIED: 'applied',
  REFUSED: 'refused',
  CANCELLED: 'cancelled',
  PENDING: 'pending',
  HISTORY: 'history',
} as const

export const openAccountConfirmationTypes = { SMS: 'SMS', EMAIL: 'EMAIL' } as const
export type OpenAccountConfirmationType = ValueOf<typeof openAccountConfirmationTypes>

/** In the order in which they are listed. */
export const paymentTypes = {
  SERVICE: 'service',
  PHONE_CHARGES: 'phonePayment',
  CHARGE_PHONE_ACCOUNT: 'phoneAccount',
  TAXES: 'taxes',
  TAXES_TRANSFER: 'taxesTransfer',
} as const
/**
 * The phone entries cannot be worked out from their keys: PHONE_CHARGES is 'phonePayment' and
 * CHARGE_PHONE_ACCOUNT is 'phoneAccount'.
 */
export type PaymentType = ValueOf<typeof paymentTypes>

/** The menu ids that the "angola-payments" entry groups. */
export const angolaPaymentsOptions = {
  SERVICE_PAYMENTS: 'service-payments',
  PHONE_PAYMENTS: 'phone-payments',
  PHONE_ACCOUNT_PAYMENTS: 'phone-account-payments',
} as const

/**
 * 'account_group' is written with an underscore, unlike the camel case or hyphens of other values
 * here.
 */
export const scheduledPaymentsFilterTypes = { CLIENT: 'client', ACCOUNT_GROUP: 'account_group' } as const
export type ScheduledPaymentsFilterType = ValueOf<typeof scheduledPaymentsFilterTypes>

/**
 * 'all' stands beside the two directions, so code that takes a `MovementType` must be ready for a
 * value that names neither.
 */
export const movementTypes = { ALL: 'all', CREDIT: 'credit', DEBIT: 'debit' } as const
export type MovementType = ValueOf<typeof movementTypes>

export const cardsRechargesScheduleTypes = { ALL: 'all', ACTIVE: 'active' } as const
export type CardsRechargesScheduleType = ValueOf<typeof cardsRechargesScheduleTypes>
