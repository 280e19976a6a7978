import type { ValueOf } from './valueOf'

/** From the smallest to the largest: the theme derives its spacing from this order. */
export const dimensions = {
  XXXS: 'xxxs',
  XXS: 'xxs',
  XS: 'xs',
  SM: 'sm',
  MS: 'ms',
  MD: 'md',
  ML: 'ml',
  LG: 'lg',
  XL: 'xl',
  XXL: 'xxl',
  XXXL: 'xxxl',
} as const

const margin = (size: number) => ({ top: size, bottom: size, left: size, right: size }) as const

/** The extra touch margin around a pressable element. */
export const hitSlop = { xxs: margin(4), xs: margin(8), sm: margin(12), md: margin(13), lg: margin(14) } as const

/** The smaller the icon, the wider its touch margin. */
export const hitSlopForIconSize = {
  xxs: hitSlop.lg,
  xs: hitSlop.md,
  sm: hitSlop.sm,
  md: hitSlop.xs,
  lg: undefined,
  xl: undefined,
} as const

export const timePeriods = { DAY: 'day', WEEK: 'week', MONTH: 'month', YEAR: 'year' } as const
export type TimePeriod = ValueOf<typeof timePeriods>

export const timeFrequencies = { DAILY: 'daily', WEEKLY: 'weekly', MONTHLY: 'monthly' } as const

/** `default` is the form of calendar days and of every date sent to the bank. */
export const datePatterns = {
  zelbo: 'YYYYMMDDHHmm',
  timezone: 'YYYY-MM-DDTHH:mm:ssZ',
  time: 'HH:mm:ssZ',
  default: 'YYYY-MM-DD',
  datepicker: 'DD/MM/YYYY',
} as const

export const positions = { UP: 'up', DOWN: 'down', LEFT: 'left', RIGHT: 'right' } as const

export const direction = { ROW: 'row', COLUMN: 'column' } as const
export type Direction = ValueOf<typeof direction>

export const environments = {
  development: 'development',
  demo: 'demo',
  production: 'production',
  staging: 'staging',
} as const

/** The outcome of a transaction. */
export const status = { SUCCESS: 'success', ERROR: 'error', PENDING: 'pending' } as const
export type Status = ValueOf<typeof status>

export const keyboardTypes = {
  NUMERIC: 'numeric',
  DEFAULT: 'default',
  NUMBER_PAD: 'number-pad',
  DECIMAL_PAD: 'decimal-pad',
  EMAIL_ADDRESS: 'email-address',
  PHONE_PAD: 'phone-pad',
} as const

/** Whether a payment product's amount is chosen from a range or fixed. */
export const paymentValues = { INTERVAL: 'INTERVAL', FIXED: 'FIXED' } as const

export const savingsTypes = { MANUAL: 'manual', AUTOMATIC: 'automatic' } as const
export type SavingsType = ValueOf<typeof savingsTypes>

export const termOperations = { REINFORCE: 'reinforce', MOBILIZE: 'mobilize', TERMINATE: 'terminate' } as const
export type TermOperation = ValueOf<typeof termOperations>

export const amountLimit = '9.999.999.999.999'

// The bill payments of other editions: the only routes that no navigator of this one holds.
declare global {
  interface Routes {
    PaymentsNetVend: undefined
    PaymentsTopup: undefined
    PaymentsDstv: undefined
  }
}

/** The route that each of the bank's menu ids opens. */
export const menuRoutes = {
  'current-accounts': 'OrderAccounts',
  'term-accounts': 'TermAccounts',
  'credit-accounts': 'CreditAccounts',
  'service-payments': 'ServicePayments',
  'phone-payments': 'PhonePayments',
  'phone-account-payments': 'PhoneAccountPayments',
  'taxes-payments': 'TaxesPayments',
  'payments-netvend': 'PaymentsNetVend',
  'angola-payments': 'AngolaPayments',
  'payments-topup': 'PaymentsTopup',
  'payments-dstv': 'PaymentsDstv',
  patrimony: 'IntegratedPosition',
  transfers: 'Transfers',
  checks: 'Checks',
  'goal-savings': 'Savings',
  'scheduled-payment': 'ScheduledPayment',
  'cardless-withdrawal': 'CardlessWithdrawal',
  'request-card': 'RequestCard',
  'exchange-rate': 'ExchangeRate',
  'personal-finances': 'PersonalFinances',
  'pending-operations': 'PendingOperations',
  cards: 'Cards',
  'request-savings-account': 'RequestSavingProduct',
  'transfers-frequent-operations': 'FrequentTransferOperations',
  'payments-frequent-operations': 'FrequentPaymentOperations',
  'scheduled-transfers': 'ScheduledTransfer',
} as const satisfies Record<string, keyof Routes>
export type MenuId = keyof typeof menuRoutes

export const menuOptionStates = { NEW: 'new', SOON: 'soon' } as const

export const locales = { PT: 'PT', EN: 'EN' } as const
export type Locale = ValueOf<typeof locales>

export const inputThemes = { SIMPLE: 'simple', ANIMATED: 'animated' } as const

export const logLevels = { ERROR: 'error', WARN: 'warn', INFO: 'info', DEBUG: 'debug', TRACE: 'trace' } as const
export type LogLevel = ValueOf<typeof logLevels>

export const PIN_LENGTH = 4
