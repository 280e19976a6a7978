import { asyncActionType } from '@/api/asyncActionType'
import type { AccountMovement, MovementDetails } from '@/api/records/movements'

export const REFRESH_MOVEMENTS = asyncActionType('REFRESH_MOVEMENTS')
export const NEXT_MOVEMENTS = asyncActionType('NEXT_MOVEMENTS')
export const MOVEMENT_DETAILS = asyncActionType('MOVEMENT_DETAILS')

/** `fromTo` is the counterpart, whichever way the money went. */
export type Details = Omit<MovementDetails, 'payer' | 'payee' | 'type' | 'category'>

/** A movement as the store keeps it: its category and subcategory by id, and its details once it has been opened. */
export type Movement = Omit<AccountMovement, 'category' | 'subcategory'> & {
  category?: number
  subcategory?: number
  details?: Details
}

export type LoadedDetails = { movementId: string; details: Details }

/** What narrows a list. Dates are written "YYYY-MM-DD". */
export type MovementConditions = {
  initialDate?: string
  finalDate?: string
  minAmount?: number
  maxAmount?: number
  description?: string
  transactionType?: 'credit' | 'debit'
}

export type MovementQuery = MovementConditions & { accountNumber: string; limit?: number }
