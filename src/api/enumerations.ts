/**
 * Names the fixed words that fields of the interface can hold, so that code refers to a member
 * instead of repeating the text. `as const` keeps each value a literal type, from which a union
 * can be derived. Fields with the same words share one object.
 */
const inputTypes = {
  Alpha: 'alpha',
  Numeric: 'numeric',
  Special: 'special',
  AlphaNumeric: 'alpha-numeric',
  NumericSpecial: 'numeric-special',
  AlphaSpecial: 'alpha-special',
  AlphaNumericSpecial: 'alpha-numeric-special',
} as const

/**
 * Shared by the creation and the update of a saving, so a frequency added here is offered to both.
 */
const frequencies = { Daily: 'daily', Weekly: 'weekly', Monthly: 'monthly' } as const

/**
 * These six names stand for one and the same object: a word added for one field appears in the
 * other five as well.
 */
export const AppUserConfigsStartupInputTypesPasswordEnum = inputTypes
export const AppUserConfigsStartupInputTypesConfirmationKeyEnum = inputTypes
export const AppUserConfigsStartupInputTypesCoordinatesCardEnum = inputTypes
export const AppUserConfigsStartupInputTypesPinEnum = inputTypes
export const AppUserConfigsStartupInputTypesOtpEnum = inputTypes
export const SensitiveFieldTemplatesTypeEnum = inputTypes

export const CardsProductsImagesTextColorEnum = { Dark: 'dark', Light: 'light' } as const

export const CreateSavingRequestTransferFrequencyEnum = frequencies
export const UpdateSavingRequestRecurringFrequencyEnum = frequencies

export const CreditMovementTypeEnum = { Income: 'income', Amortization: 'amortization', Interest: 'interest' } as const

export const LoginLanguageEnum = { PT: 'PT', EN: 'EN' } as const

export const LoginResponseContractEnum = { Private: 'private', Corporate: 'corporate' } as const

/**
 * These values are in camel case, unlike the hyphenated input types above, and a comparison has to
 * match them exactly.
 */
export const LoginResponseConfirmationTypeEnum = {
  ConfirmationKey: 'confirmationKey',
  CoordinatesCard: 'coordinatesCard',
} as const

export const LogsRequestLevelEnum = {
  Error: 'error',
  Warn: 'warn',
  Info: 'info',
  Debug: 'debug',
  Trace: 'trace',
} as const

export const NetvendDetailsResponseStatusEnum = {
  Active: 'active',
  Inactive: 'inactive',
  Locked: 'locked',
  Pending: 'pending',
  RentalMunicipalLock: 'rentalMunicipalLock',
  DebitOrderPending: 'debitOrderPending',
} as const

export const PrepaidChargeStatusEnum = {
  History: 'history',
  Pending: 'pending',
  Refused: 'refused',
  Applied: 'applied',
  Cancelled: 'cancelled',
} as const

export const ReportTypeBodyRequestReportTypeEnum = { Pdf: 'pdf', Xls: 'xls', Csv: 'csv' } as const

export const UpdatePaymentOptionTypeEnum = { Eventual: 'eventual', Recurring: 'recurring' } as const
