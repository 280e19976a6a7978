/*
 * Joins a scheduled transfer's details with its type and, where one is known, its saved
 * beneficiary.
 */
import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import type { ScheduledTransferItem } from '@/api/records/transfers'
import type { ScheduledTransferType } from '../types'

export type ScheduledTransfer = {
  details: ScheduledTransferItem
  transferType: ScheduledTransferType
  beneficiary?: SavedBeneficiary
}
