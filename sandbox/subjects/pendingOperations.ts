/*
 * Shows a customer the transfers that wait for approval, and approves or rejects them. The shared
 * state is `customer.pendingTransfers`: the list, the count and the details read it, and a
 * decision takes the transfer out. Approval and rejection check that the transfers are waiting
 * when the order is prepared, then look them up again when it is carried out, as another decision
 * may have come in between. A bulk approval reports the outcome of each transfer by itself.
 */
import type {
  ApprovalReply,
  ApprovalResult,
  PendingOperationDetails,
  PendingOperationsPage,
  PendingOperationType,
} from '../../src/api/records/pendingOperations.ts'
import { dayOf } from '../calendar.ts'
import { execute, type PendingTransfer, totalOf } from '../clearing.ts'
import { pageOf } from '../paging.ts'
import { invalidField, Refusal, requireText } from '../Refusal.ts'
import type { Route, SignedInCall, Text } from '../route.ts'
import { transaction } from './confirmation.ts'

type Kind = PendingTransfer['kind']

/**
 * `type` is more than a label: `details` also uses it as the name of the field that holds the
 * particulars.
 */
const kinds: Record<Kind, Text & { code: string; type: PendingOperationType }> = {
  internal: { code: 'PTFI', type: 'internalTransfer', PT: 'Transferência interna', EN: 'Internal transfer' },
  national: { code: 'PTFN', type: 'stcNationalTransfer', PT: 'Transferência nacional', EN: 'National transfer' },
  SPTR: { code: 'PTFU', type: 'sptrNationalTransfer', PT: 'Transferência urgente', EN: 'Urgent transfer' },
}

// Oldest first. The account of the third is overdrawn, so its approval fails until the last is carried out.
// biome-ignore format: one line for each
const waiting = [
  { hoursAgo: 75, kind: 'national', from: '00739104410001', to: 'PT50009700310009917264031', payee: 'Lota da Barra', amount: 12_480.6, fee: 25, description: 'Fatura 2291' },
  { hoursAgo: 51, kind: 'internal', from: '00739104410001', to: '00738812010001', payee: 'Latoaria Moderna', amount: 6200, fee: 0.5, description: 'Latas e tampas' },
  { hoursAgo: 28, kind: 'national', from: '00739104410002', to: 'PT50009700031208845500276', payee: 'Salinas do Sul', amount: 5340, fee: 10.68, description: 'Sal marinho' },
  { hoursAgo: 22, kind: 'SPTR', from: '00739104410001', to: 'PT50009800019930017700354', payee: 'Frio Manso, S.A.', amount: 18_750, fee: 40, description: 'Câmara frigorífica' },
  { hoursAgo: 3, kind: 'internal', from: '00739104410001', to: '00739104410002', payee: 'Moinho Novo, Lda.', amount: 9000, fee: 0, description: 'Reforço da Conta Fornecedores' },
] as const

/** What the company's treasurer has entered, and its second signatory finds. */
export const waitingTransfers = () =>
  waiting.map(({ hoursAgo, kind, from, to, payee, amount, fee, description }, index): PendingTransfer => {
    // Counted back from the present, so the ages hold whenever the data is made: 3 hours is
    // 10,800,000 milliseconds ago.
    const entered = new Date(Date.now() - hoursAgo * 3_600_000)
    // Numbers run on from the first, 714673301 to 714673305, and so are distinct. A fee of 0 gives
    // an empty list of expenses, not an expense of nothing.
    return {
      transferNumber: String(714_673_301 + index),
      kind,
      originAccount: from,
      destinationAccount: to,
      destinationAccountOwner: payee,
      amount,
      currency: 'EUR',
      description,
      expenses: fee ? [{ description: 'Comissão de transferência', amount: fee, currency: 'EUR' }] : [],
      isRecurringTransfer: false,
      startDate: dayOf(entered),
      nextTransferDate: dayOf(entered),
      endDate: '',
      insertionDate: entered.toISOString(),
      userCode: 'rmatos',
    }
  })

/**
 * `toReversed` copies, so the customer's own list keeps its order, oldest first, while the reply
 * starts with the newest. `PENDING` is a valid type whose list is empty; other types are refused.
 */
function listed({ customer, query }: SignedInCall) {
  const type = requireText(query, 'type', /^(USER|PENDING)$/)
  return type === 'USER' ? customer.pendingTransfers.toReversed() : []
}

/**
 * When `pageOf` gives no offset the reply says null, so the field is present on each page.
 */
function list(call: SignedInCall): PendingOperationsPage {
  const { rows, offset = null } = pageOf(listed(call), call.query)
  const pendingOperations = rows.map(({ transferNumber, kind, amount, currency, insertionDate, userCode }) => ({
    id: transferNumber,
    operationNumber: transferNumber,
    description: kinds[kind][call.language],
    amount,
    currency,
    insertionDate,
    userCode,
    conditions: [],
  }))
  return { pendingOperations, offset }
}

/**
 * `id` may be anything the body holds. It is compared strictly with the text of the number, so
 * 714673301 sent as a number finds nothing.
 */
function requireWaiting({ customer }: SignedInCall, id: unknown) {
  const transfer = customer.pendingTransfers.find(({ transferNumber }) => transferNumber === id)
  if (transfer) return transfer
  throw new Refusal('notProcessed', {
    PT: 'Esta operação já não aguarda aprovação.',
    EN: 'This operation is no longer waiting for approval.',
  })
}

function details(call: SignedInCall): PendingOperationDetails {
  const transfer = requireWaiting(call, call.params.id)
  const { kind, amount, currency, destinationAccount, destinationAccountOwner: payee = '', expenses } = transfer
  const { type } = kinds[kind]
  // The shape depends on the kind. An internal transfer names its payee `firstHolderName`, has no
  // description and lists its expenses; the others use `beneficiaryName` and give the expenses as
  // one total with its currency. The frequency and due date appear together, and just for a
  // transfer that has a frequency.
  const fields = {
    account: transfer.originAccount,
    destinationAccount,
    ...(kind === 'internal'
      ? { firstHolderName: payee }
      : { beneficiaryName: payee, description: transfer.description }),
    amount,
    currency,
    transferDate: transfer.nextTransferDate,
    ...(transfer.recurringFrequencyDescription && {
      transferFrequency: transfer.recurringFrequencyDescription,
      dueDate: transfer.endDate,
    }),
    ...(kind === 'internal' ? { expenses } : { expenses: totalOf(expenses), currencyOfExpenses: currency }),
  }
  // The particulars stand under the name of their type: an internal transfer gives
  // `internalTransfer: {…}` beside `type: 'internalTransfer'`.
  return { type, amount, currency, [type]: fields }
}

/**
 * Common to the replies for approval and rejection, so both describe a transfer alike.
 */
const decided = ({ language }: SignedInCall, { kind, amount, currency }: PendingTransfer) => ({
  transactionCode: kinds[kind].code,
  transactionCodeDescription: kinds[kind][language],
  value: amount,
  currency,
})

/**
 * Matches the object itself, not its number, and puts a new list in place of the old one.
 */
function remove({ customer }: SignedInCall, transfer: PendingTransfer) {
  customer.pendingTransfers = customer.pendingTransfers.filter(other => other !== transfer)
}

/** One that fails goes on waiting, and doesn't stop the others. */
function approveOne(call: SignedInCall, transfer: PendingTransfer): ApprovalResult {
  // Made before the attempt, so that success and failure carry the same particulars.
  const result = { ...decided(call, transfer), operationNumber: transfer.transferNumber }
  try {
    // It may have been decided while this approval waited for its confirmation.
    execute(call, requireWaiting(call, transfer.transferNumber))
    // Must follow `execute`: if that throws, this line isn't reached and the transfer stays in the
    // list.
    remove(call, transfer)
    return { ...result, operationStatus: 'complete', errorMessages: [] }
  } catch (refusal) {
    // Only a refusal becomes a status in the reply. Another error is thrown on and ends the whole
    // approval, leaving the remaining transfers untried.
    if (!(refusal instanceof Refusal)) throw refusal
    return {
      ...result,
      operationStatus: 'error',
      errorMessages: [refusal.explanation?.[call.language] ?? refusal.message],
    }
  }
}

/**
 * One id that isn't waiting refuses the whole order at this stage, before anything is carried out.
 * Later failures count for their own transfer alone.
 */
function approve(call: SignedInCall) {
  const { ids } = call.body
  if (!Array.isArray(ids) || ids.length === 0) throw invalidField('ids')
  const transfers = ids.map(id => requireWaiting(call, id))
  // Carried out one after another in the order of `ids`, so what one does to an account counts for
  // the next. An id given twice is approved the first time and reported as an error the second,
  // having left the list.
  return (): ApprovalReply => ({ approvalStatus: transfers.map(transfer => approveOne(call, transfer)) })
}

/**
 * The first lookup serves to refuse early; its result is dropped, and the transfer to remove is
 * the one found on confirmation.
 */
function reject(call: SignedInCall) {
  requireWaiting(call, call.params.id)
  return () => {
    const transfer = requireWaiting(call, call.params.id)
    remove(call, transfer)
    return decided(call, transfer)
  }
}

/**
 * The count is taken from the same `listed` as the page, so it too needs `type` in the query.
 */
export const pendingOperationRoutes: Route[] = [
  { method: 'GET', path: 'operations/pending', answer: list },
  {
    method: 'GET',
    path: 'operations/pending/informations',
    answer: (call: SignedInCall) => ({ total: listed(call).length }),
  },
  { method: 'GET', path: 'operations/pending/details/:id', answer: details },
  ...transaction('PUT', 'operations/pending/bulk', approve),
  ...transaction('DELETE', 'operations/pending/single/:id', reject),
]
