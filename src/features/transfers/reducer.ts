import { createReducer } from '@reduxjs/toolkit'
import { isOutcomeOf } from '@/api/asyncActionType'
import type {
  ScheduledTransferItem,
  StateAccountsReply,
  TransferPeriodsReply,
  TransferResult,
} from '@/api/records/transfers'
import type { Fulfilled, Pending } from '@/api/requestAction'
import { clearCustomerData } from '@/reducers/clear'
import { emptyPagedList, isPageOf, storePage } from '@/reducers/pagedList'
import {
  clearScheduledTransfers,
  DELETE_SCHEDULED_TRANSFER,
  GET_SCHEDULED_INTERNAL_TRANSFERS,
  GET_SCHEDULED_NATIONAL_TRANSFERS,
  GET_TAXES_STATE_ACCOUNTS,
  GET_TRANSFER_PERIODS,
  GET_TRANSFERS_TYPE,
  REQUEST_TRANSFER,
  type ScheduledTransferType,
  type Transfers,
} from './types'

export const initialState: Transfers = {
  recurringTypes: {},
  status: {},
  taxes: { stateAccounts: [] },
  scheduled: { internal: emptyPagedList(), national: emptyPagedList(), SPTR: emptyPagedList() },
}

type PeriodsMeta = { account: { number: string } }

const isOutcome = isOutcomeOf<TransferResult>(REQUEST_TRANSFER, DELETE_SCHEDULED_TRANSFER)

const isScheduledPage = isPageOf<ScheduledTransferItem, { transferType: ScheduledTransferType } | undefined>(
  GET_SCHEDULED_INTERNAL_TRANSFERS,
  GET_SCHEDULED_NATIONAL_TRANSFERS,
)

export const transfersReducer = createReducer(initialState, builder => {
  builder
    // Those held may be of another type of transfer, and must not be on offer while these are awaited or refused.
    .addCase(GET_TRANSFER_PERIODS.PENDING, (state, { meta }: Pending<PeriodsMeta | undefined>) => {
      if (meta) delete state.recurringTypes[meta.account.number]
    })
    .addCase(
      GET_TRANSFER_PERIODS.FULFILLED,
      (state, { payload, meta }: Fulfilled<TransferPeriodsReply, PeriodsMeta>) => {
        state.recurringTypes[meta.account.number] = payload.recurringTypes
      },
    )
    .addCase(GET_TRANSFERS_TYPE.FULFILLED, state => {
      state.status = {}
    })
    .addCase(
      GET_TAXES_STATE_ACCOUNTS.FULFILLED,
      (state, { payload }: Fulfilled<Partial<StateAccountsReply> | undefined>) => {
        // One without a number can't be paid into.
        const accounts = payload?.accounts?.filter(each => each?.account) ?? []
        state.taxes.stateAccounts = accounts.map(each => ({ ...each, account: String(each.account) }))
      },
    )
    .addCase(clearScheduledTransfers, ({ scheduled }, { meta: { transferType } }) => {
      scheduled[transferType] = { ...emptyPagedList(), load: scheduled[transferType].load }
    })
    .addCase(clearCustomerData, () => initialState)
    .addMatcher(isOutcome, (state, { payload = {} }) => ({ ...state, status: payload }))
    .addMatcher(isScheduledPage, (state, action) => {
      if (action.meta) storePage(state.scheduled[action.meta.transferType], action)
    })
})
