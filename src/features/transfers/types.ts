import { createAction } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type { ScheduledTransferItem, StateAccount, TransferPeriod, TransferResult } from '@/api/records/transfers'
import type { PagedList } from '@/reducers/pagedList'

export const GET_TRANSFER_PERIODS = asyncActionType('GET_TRANSFER_PERIODS')
export const GET_TRANSFERS_TYPE = asyncActionType('GET_TRANSFERS_TYPE')
export const GET_NATIONAL_FIELDS = asyncActionType('GET_NATIONAL_FIELDS')
export const REQUEST_TRANSFER = asyncActionType('REQUEST_TRANSFER')
export const REQUEST_RUPE_TRANSFER = asyncActionType('REQUEST_RUPE_TRANSFER')
export const GET_TAXES_STATE_ACCOUNTS = asyncActionType('GET_TAXES_STATE_ACCOUNTS')
export const GET_SCHEDULED_INTERNAL_TRANSFERS = asyncActionType('GET_SCHEDULED_INTERNAL_TRANSFERS')
export const GET_SCHEDULED_NATIONAL_TRANSFERS = asyncActionType('GET_SCHEDULED_NATIONAL_TRANSFERS')
export const DELETE_SCHEDULED_TRANSFER = asyncActionType('DELETE_SCHEDULED_TRANSFER')

export type ScheduledTransferType = 'internal' | 'national' | 'SPTR'

export const clearScheduledTransfers = createAction(
  'CLEAR_SCHEDULED_TRANSFERS',
  (meta: { transferType: ScheduledTransferType }) => ({ payload: undefined, meta }),
)

export type Transfers = {
  /** By debit account number. */
  recurringTypes: Record<string, TransferPeriod[]>
  /** Of the last transfer or cancellation. */
  status: TransferResult
  taxes: { stateAccounts: StateAccount[] }
  scheduled: Record<ScheduledTransferType, PagedList<ScheduledTransferItem>>
}
