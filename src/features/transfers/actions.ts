/*
 * Builds the actions that ask the bank about transfers and order them. Each pairs an action type
 * with a request for one operation. Where the screens need another shape, `onSuccess` turns the
 * reply into lists of usable choices or into a page of keyed items. What changes something at the
 * bank, a new transfer or a cancellation, goes through `transactional` with the routes of its
 * confirmation in `meta`.
 */
import { transfersOperations as operations } from '@/api/groups/transfers'
import { plainRequest } from '@/api/plainRequest'
import type { Numeric } from '@/api/records/money'
import type {
  NationalTransferFields,
  ScheduledTransferItem,
  ScheduledTransfersPage,
  StateAccountsReply,
  TaxTransferBody,
  TransferPeriodsReply,
  TransferRequest,
  TransferTypeInfo,
} from '@/api/records/transfers'
import type { RequestAction } from '@/api/requestAction'
import { type TransactionRoutes, transactional } from '@/reducers/confirmations'
import { today } from '@/ui/dates/days'
import type { PageRequestAction } from '@/ui/lists/usePagedList'
import type { ScheduledNationalTransferType, TransferType } from '@/utils/businessConstants'
import { having, idOrContent, normalize, withTexts } from '@/utils/normalize'
import {
  DELETE_SCHEDULED_TRANSFER,
  GET_NATIONAL_FIELDS,
  GET_SCHEDULED_INTERNAL_TRANSFERS,
  GET_SCHEDULED_NATIONAL_TRANSFERS,
  GET_TAXES_STATE_ACCOUNTS,
  GET_TRANSFER_PERIODS,
  GET_TRANSFERS_TYPE,
  REQUEST_RUPE_TRANSFER,
  REQUEST_TRANSFER,
} from './types'

/** `destination` is an account number, a NIB or an IBAN. */
export const identifyTransferType = (destination: string): RequestAction<Partial<TransferTypeInfo>> => ({
  type: GET_TRANSFERS_TYPE.DEFAULT,
  request: plainRequest(operations.identifyTransferType, destination),
})

/** A choice without an id can't be sent. One without a description goes by its id. */
const usable = <Choice extends { id: string; description: string }>(choices: Choice[] | undefined) =>
  having(choices, 'id').map(each => ({ ...each, description: each.description || each.id }))

/**
 * International transfers have no entry, and since `getTransferPeriods` takes its `type` from
 * these keys, the compiler turns them away.
 */
const periods = { internal: operations.internalBankTransfers, national: operations.nationalBankTransfers }

export const getTransferPeriods = (account: { number: string }, type: keyof typeof periods): RequestAction => ({
  type: GET_TRANSFER_PERIODS.DEFAULT,
  request: plainRequest(periods[type], account.number),
  // Keeps nothing of the reply but the periods, under the name that the first step reads from the
  // state.
  onSuccess: (reply: TransferPeriodsReply) => ({ recurringTypes: usable(reply.recurringTypes) }),
  meta: { account },
})

/**
 * Missing categories stay `undefined` and don't become an empty list, because the first step takes
 * their absence to mean an urgent transfer. The motives inside each category are filtered and
 * described in the same way as the categories.
 */
const toNationalFields = ({ fields, categories }: NationalTransferFields) => ({
  fields,
  categories: categories && usable(categories).map(each => ({ ...each, motives: usable(each.motives) })),
})

/**
 * Amount and urgency go as params of the request, and the reply tells which fields and categories
 * the second step may ask for.
 */
export const getValidateNationalTransfer = (
  account: { number: string },
  params: { amount: Numeric; isUrgent: boolean },
): RequestAction<Partial<NationalTransferFields>> => ({
  type: GET_NATIONAL_FIELDS.DEFAULT,
  request: plainRequest(operations.getValidateNationalTransfer, account.number, { params }),
  onSuccess: toNationalFields,
})

/**
 * Looked up by kind and then by `once` or `recurring`, so a new kind needs both entries.
 */
const orders = {
  internal: { once: operations.internalBankTransfer, recurring: operations.recurringInternalTransfer },
  national: { once: operations.nationalBankTransfer, recurring: operations.recurringNationalBankTransfer },
  // Its form has no schedule, so none recurs.
  international: { once: operations.internationalBankTransfer, recurring: operations.internationalBankTransfer },
}

/** A one-off transfer for today goes without its date. */
export function requestTransfer(
  accountNumber: string,
  type: TransferType,
  body: TransferRequest & { transferDate?: string },
  meta: TransactionRoutes,
  isRecurring = false,
) {
  // A missing date counts as today. `undated` is a copy, so the caller's body keeps its date.
  const { transferDate = today(), ...undated } = body
  // If today is the 10th, a one-off for the 10th goes undated, one for the 12th keeps its date,
  // and a recurring transfer from the 10th keeps it as well. The dates are compared as they stand,
  // so `transferDate` must be written in the format of `today()`.
  const data = isRecurring || transferDate !== today() ? body : undated
  const operation = orders[type][isRecurring ? 'recurring' : 'once']
  return transactional({
    type: REQUEST_TRANSFER.DEFAULT,
    request: plainRequest(operation, accountNumber, { data }),
    meta,
  })
}

/**
 * The account number is taken out of the body, because the operation receives it separately.
 */
export const rupeTransfer = (
  { accountNumber, ...data }: TaxTransferBody & { accountNumber: string },
  meta: TransactionRoutes,
) =>
  transactional({
    type: REQUEST_RUPE_TRANSFER.DEFAULT,
    request: plainRequest(operations.rupeTransfer, accountNumber, { data }),
    meta,
  })

/**
 * Without an `onSuccess`, this action asks for no change to the reply.
 */
export const getRUPEAccounts = (): RequestAction<StateAccountsReply> => ({
  type: GET_TAXES_STATE_ACCOUNTS.DEFAULT,
  request: plainRequest(operations.getRUPEAccounts),
})

/**
 * Shared by both lists of scheduled transfers, so they have one shape. The reply's `offset` is
 * kept beside the items, since normalizing the list alone would lose it.
 */
const toPage = ({ scheduledTransfers, offset }: ScheduledTransfersPage) => ({
  ...normalize(scheduledTransfers?.map(withTexts), idOrContent('transferNumber')),
  offset,
})

/**
 * The `offset` in `meta` is the one asked for, not the one in the reply, and is undefined when the
 * caller gives none.
 */
export const getScheduledInternalTransfers = (
  accountNumber: string,
  limit?: number,
  offset?: string,
): PageRequestAction<ScheduledTransferItem> => ({
  type: GET_SCHEDULED_INTERNAL_TRANSFERS.DEFAULT,
  request: plainRequest(operations.getScheduledInternalTransfers, accountNumber, { params: { limit, offset } }),
  onSuccess: toPage,
  meta: { transferType: 'internal', page: { offset } },
})

/**
 * `system` goes to the bank and also names the list: 'standard' becomes 'national', and another
 * value becomes 'SPTR'. It stands before `limit`, so a caller who sets a limit must pass a system
 * too, or `undefined` for the default.
 */
export const getScheduledNationalTransfers = (
  accountNumber: string,
  system: ScheduledNationalTransferType = 'standard',
  limit?: number,
  offset?: string,
): PageRequestAction<ScheduledTransferItem> => ({
  type: GET_SCHEDULED_NATIONAL_TRANSFERS.DEFAULT,
  request: plainRequest(operations.getScheduledExternalTransfers, accountNumber, { params: { system, limit, offset } }),
  onSuccess: toPage,
  meta: { transferType: system === 'standard' ? 'national' : 'SPTR', page: { offset } },
})

/**
 * Of the whole item just the number is sent, in the body. Unlike the orders above, this request
 * takes no account number.
 */
export const deleteScheduledTransfer = ({ transferNumber }: ScheduledTransferItem, meta: TransactionRoutes) =>
  transactional({
    type: DELETE_SCHEDULED_TRANSFER.DEFAULT,
    request: plainRequest(operations.cancelTransfer, { data: { transferNumber } }),
    meta,
  })
