/*
 * Lists a customer's waiting transfers and cancels them one at a time. Both jobs work on the
 * customer's scheduledTransfers: the listing reads it by account and kind, and a cancellation
 * replaces it with a shorter array. Cancelling goes through the confirmation step, so it is split
 * into a check and a function that acts later.
 */
import type { ScheduledTransfersPage } from '../../src/api/records/transfers.ts'
import type { Transfer } from '../clearing.ts'
import { requireAccount } from '../ledger.ts'
import { pageOf } from '../paging.ts'
import { invalidField, requireText } from '../Refusal.ts'
import type { Route, SignedInCall } from '../route.ts'
import { transaction } from './confirmation.ts'
import { receiptOf } from './transfers.ts'

function list({ customer, params, query }: SignedInCall, kind: Transfer['kind']): ScheduledTransfersPage {
  const account = requireAccount(customer.accounts, params, 'number')
  // The filter makes a new array, so sorting in place leaves the customer's own list in its order.
  const transfers = customer.scheduledTransfers
    .filter(transfer => transfer.kind === kind && transfer.originAccount === account.number)
    .sort((one, other) => one.nextTransferDate.localeCompare(other.nextTransferDate))
  const { rows, offset } = pageOf(transfers, query)
  // The three fields named here are dropped from the reply.
  return { scheduledTransfers: rows.map(({ kind, expenses, destinationDescription, ...item }) => item), offset }
}

function cancel(call: SignedInCall) {
  const { customer, body } = call
  function find() {
    const transfer = customer.scheduledTransfers.find(({ transferNumber }) => transferNumber === body.transferNumber)
    if (!transfer) throw invalidField('transferNumber')
    return transfer
  }
  // This first search refuses an unknown number before a confirmation starts. The returned
  // function searches again, since the list may have changed in between.
  find()

  return () => {
    const transfer = find()
    customer.scheduledTransfers = customer.scheduledTransfers.filter(other => other !== transfer)
    const title = { PT: 'Cancelamento de transferência agendada', EN: 'Scheduled transfer cancellation' }
    return { report: receiptOf(call, transfer, title) }
  }
}

export const scheduledTransferRoutes: Route[] = [
  {
    method: 'GET',
    path: 'transfers/:number/internal/scheduled',
    answer: (call: SignedInCall) => list(call, 'internal'),
  },
  {
    method: 'GET',
    path: 'transfers/:number/national/scheduled',
    // The query's 'standard' stands for the kind 'national'. Other values are refused.
    answer: (call: SignedInCall) =>
      list(call, requireText(call.query, 'system', /^(standard|SPTR)$/) === 'SPTR' ? 'SPTR' : 'national'),
  },
  ...transaction('DELETE', 'transfers/scheduled', cancel),
]
