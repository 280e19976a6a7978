import type { ApiError } from '@/api/apiError'
import type { ConfirmationRequest } from '@/api/records/confirmation'
import { confirmationKey, coordinates } from './confirmations'

export const globalError = {
  code: 2000,
  message: 'error',
  coreMessages: ['1. Saldo insuficiente', '2. Operação não efetuada'],
  moreInfo: '',
} satisfies ApiError

export const custom = { code: 2222, message: 'Custom Error' } satisfies ApiError

export const notFound = { code: 404, message: 'Error 404' } satisfies ApiError

export const auth = {
  code: 2303,
  message: 'Failed Login',
  moreInfo: 'https://bank.example/errors/2303',
  details: ['AUT0042 PIN inválido para o utilizador', '3f2b8c1e-5d47-4a90-b6e3-7c1d9a0f4e25'],
} satisfies ApiError

/** As it is kept once parked. */
export const confirmation = {
  confirm: { path: 'some-path/confirm', method: 'POST', pendingAction: { type: 'ACTION', payload: {} } },
  transactionId: '014673237',
  confirmationTypes: ['confirmationKey', 'coordinatesCard', 'validationOnly'],
  confirmationKey,
  coordinatesCard: coordinates,
} satisfies ConfirmationRequest & { confirm: { pendingAction: object } }
