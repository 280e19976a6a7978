/*
 * Builds the list, save and remove requests for each kind of saved operation, together with the
 * permission that each request needs. Components look a kind up in `savedLists`, so one table
 * decides both what may be done and what is sent. The loading thunks take several kinds, leave out
 * those that may not be listed, ask for the rest at once and weigh the outcomes together. Kinds of
 * one family share their action types, and `meta` tells them apart.
 */
import { frequentOperationsOperations as operations } from '@/api/groups/frequentOperations'
import { plainRequest } from '@/api/plainRequest'
import type { SavedOperationReply } from '@/api/records/frequentOperations'
import type { Numeric } from '@/api/records/money'
import type { RequestAction } from '@/api/requestAction'
import { getHeldPermissions } from '@/features/access/session/rights'
import { alertFailure } from '@/reducers/alertFailure'
import type { AppThunk } from '@/reducers/hooks'
import type { RootState } from '@/reducers/root'
import type { PaymentType, TransferType } from '@/utils/businessConstants'
import {
  DELETE_PAYMENT_OPERATION,
  DELETE_TRANSFER_OPERATION,
  GET_PAYMENT_FREQUENT_OPERATIONS,
  GET_TRANSFERS_FREQUENT_OPERATIONS,
  SAVE_FREQUENT_PAYMENT_OPERATION,
  SAVE_FREQUENT_TRANSFER_OPERATION,
  type SavedListReply,
  type SavedPaymentType,
  type SavedTransferType,
} from './types'

/** What was sent when the operation was made, and the account that it left. */
export type FieldsToSave = { amount?: Numeric; [name: string]: unknown }

/**
 * Just the starting type of each request is needed here.
 */
type Types = Record<'list' | 'save' | 'remove', { DEFAULT: string }>

/** The payment forms hold their amount as a text. */
const withNumericAmount = (fields: FieldsToSave) =>
  typeof fields.amount === 'string' ? { ...fields, amount: Number.parseFloat(fields.amount) } : fields

type Name = keyof typeof operations
/**
 * The order counts: all three have the same type, so the compiler doesn't notice two that are
 * swapped.
 */
type Names = [list: Name, save: Name, remove: Name]

/** The three requests of one of the bank's lists. The permission that each needs has its name. */
function savedList(types: Types, meta: object, [list, save, remove]: Names, toSave = (fields: FieldsToSave) => fields) {
  // The names of the operations serve unchanged as the names of the permissions, so a name must be
  // right for both.
  return {
    permissions: { list, save, remove },
    list: (): RequestAction<SavedListReply> => ({
      type: types.list.DEFAULT,
      request: plainRequest(operations[list]),
      meta,
    }),
    // The name stands beside the fields and not among them: { description: 'Rui', fields: {
    // amount: 20 } }.
    save: (fields: FieldsToSave, description: string): RequestAction<SavedOperationReply> => ({
      type: types.save.DEFAULT,
      // Of any order, so of no one body's type.
      request: { ...plainRequest(operations[save]), data: { description, fields: toSave(fields) } },
      meta,
    }),
    // The id goes to the bank as a parameter and into `meta` too, which lets a reducer know the
    // entry that the reply is about.
    remove: (id: string): RequestAction => ({
      type: types.remove.DEFAULT,
      request: plainRequest(operations[remove], { params: { id } }),
      meta: { ...meta, id },
    }),
  }
}

/**
 * Of these just the tax transfer turns its amount into a number. For the others `undefined` brings
 * in the default of savedList, which leaves the fields alone, so "20.00" is sent as that text.
 */
const transfers = (transferType: SavedTransferType, ...names: Names) =>
  savedList(
    {
      list: GET_TRANSFERS_FREQUENT_OPERATIONS,
      save: SAVE_FREQUENT_TRANSFER_OPERATION,
      remove: DELETE_TRANSFER_OPERATION,
    },
    { transferType },
    names,
    transferType === 'taxes' ? withNumericAmount : undefined,
  )

/**
 * Each payment's amount goes out as a number: the text "20.00" becomes 20, and an amount that is a
 * number already stays as it is.
 */
const payments = (paymentType: SavedPaymentType, ...names: Names) =>
  savedList(
    { list: GET_PAYMENT_FREQUENT_OPERATIONS, save: SAVE_FREQUENT_PAYMENT_OPERATION, remove: DELETE_PAYMENT_OPERATION },
    { paymentType },
    names,
    withNumericAmount,
  )

/**
 * Here 'taxes' means the tax payment. The tax transfer is 'taxesTransfer', although its `meta`
 * carries the transferType 'taxes'.
 */
export type SavedKind = TransferType | PaymentType

// biome-ignore format: a table, one kind to a line
export const savedLists = {
  internal: transfers('internal', 'frequentInternalTransfers', 'insertFrequentInternalTransfer', 'removeFrequentInternalTransfers'),
  national: transfers('national', 'frequentNationalTransfers', 'insertNationalTransferFrequentOperation', 'removeFrequentNationalTransfers'),
  international: transfers('international', 'frequentInternationalTransfers', 'insertFrequentInternationalTransfers', 'removeFrequentInternationalTransfers'),
  taxesTransfer: transfers('taxes', 'listFrequentTransfersTaxes', 'addFrequentRupeTransfer', 'removeFrequentTaxTransfers'),
  phonePayment: payments('phonePayment', 'frequentPaymentsPhoneCharges', 'addFrequentPhoneCharge', 'removeFrequentPhoneCharges'),
  phoneAccount: payments('phoneAccount', 'frequentChargePhoneAccountPayments', 'addFrequentChargePhoneAccount', 'removeFrequentChargePhoneAccount'),
  service: payments('service', 'listFrequentServicesPayments', 'addFrequentServicePayment', 'removeFrequentServicePayments'),
  taxes: payments('taxes', 'frequentTaxesPayments', 'insertFrequentTaxesPayments', 'removeFrequentTaxPayments'),
} satisfies Record<SavedKind, unknown>

// Each request under the name of the bank's operation.
export const {
  list: frequentInternalTransfers,
  save: insertFrequentInternalTransfer,
  remove: removeFrequentInternalTransfers,
} = savedLists.internal
export const {
  list: frequentNationalTransfers,
  save: InsertNationalTransferFrequentOperation,
  remove: removeFrequentNationalTransfers,
} = savedLists.national
export const {
  list: frequentInternationalTransfers,
  save: insertFrequentInternationalTransfers,
  remove: removeFrequentInternationalTransfers,
} = savedLists.international
/**
 * The tax transfers; the tax payments come last, from `savedLists.taxes`.
 */
export const {
  list: listFrequentTransfersTaxes,
  save: addFrequentRupeTransfer,
  remove: removeFrequentTaxTransfers,
} = savedLists.taxesTransfer
export const {
  list: frequentPaymentsPhoneCharges,
  save: addFrequentPhoneCharge,
  remove: removeFrequentPhoneCharges,
} = savedLists.phonePayment
export const {
  list: frequentChargePhoneAccountPayments,
  save: addFrequentChargePhoneAccount,
  remove: removeFrequentChargePhoneAccount,
} = savedLists.phoneAccount
export const {
  list: listFrequentServicesPayments,
  save: addFrequentServicePayment,
  remove: removeFrequentServicePayments,
} = savedLists.service
export const {
  list: frequentTaxesPayments,
  save: insertFrequentTaxesPayments,
  remove: removeFrequentTaxPayments,
} = savedLists.taxes

/**
 * Reads the permissions from the state, so a thunk can ask without a hook.
 */
export const mayList = (state: RootState, kind: SavedKind) =>
  getHeldPermissions(state).includes(savedLists[kind].permissions.list)

/**
 * Asks, in this order, for those of the lists that the customer may see; `beside` may ask for something with each. A
 * refused one doesn't hide the others and is told beside them. The whole fails when no other has any row.
 */
export const loadSavedLists =
  (kinds: readonly SavedKind[], beside?: (kind: SavedKind) => unknown): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // With no permitted kind nothing is sent, and the whole succeeds with nothing loaded.
    const permitted = kinds.filter(kind => mayList(getState(), kind))
    // The requests all start in this pass, a list and then what goes beside it, before any reply
    // is awaited. Promise.all ties the pair together: if `beside` fails, that kind counts as
    // refused even when its list arrived.
    const replies = permitted.map(kind => Promise.all([dispatch(savedLists[kind].list()), beside?.(kind)]))
    const outcomes = await Promise.allSettled(replies)
    // The first in the order of `kinds`, not the first to fail in time. If several are refused,
    // the others aren't told.
    const refused = outcomes.find(outcome => outcome.status === 'rejected')
    if (!refused) return
    // A reply may come without a list, which counts as no rows.
    const hasRows = outcomes.some(
      each => each.status === 'fulfilled' && each.value[0].value?.frequentOperations?.length,
    )
    // With internal refused and one national row the failure becomes an alert beside that row.
    // With internal refused and national empty it is thrown, so that the screen doesn't pass for
    // an empty list.
    if (!hasRows) throw refused.reason
    dispatch(alertFailure(refused.reason))
  }

/**
 * Leaves out the tax transfers, which are loaded with the payments below.
 */
export const getTransfersFrequentOperations = () => loadSavedLists(['internal', 'national', 'international'])

export const getPaymentsFrequentOperations = () =>
  loadSavedLists(['phoneAccount', 'phonePayment', 'taxes', 'taxesTransfer', 'service'])
