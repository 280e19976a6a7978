/** The keys of the `errors` slice. */
export const ERROR_TYPES = { GLOBAL: 'global', CONFIRMATION: 'confirmation', AUTHENTICATION: 'authentication' } as const

/** The ways in which the bank may ask for a transaction to be confirmed. */
export const CONFIRMATION_TYPES = {
  CONFIRMATION_KEY: 'confirmationKey',
  COORDINATES_CARD: 'coordinatesCard',
  VALIDATION_ONLY: 'validationOnly',
  OTP: 'otp',
} as const
