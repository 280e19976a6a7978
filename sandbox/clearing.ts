import type { Expense } from '../src/api/records/money.ts'
import type { ScheduledTransferItem } from '../src/api/records/transfers.ts'
import { today } from './calendar.ts'
import { cents, credit, debit, requireAccount, requireFunds } from './ledger.ts'
import type { SignedInCall } from './route.ts'
import type { State } from './state.ts'
import { nibOf } from './subjects/accounts.ts'
import { eurosFor } from './subjects/exchangeRates.ts'

/** A transfer that has been checked. `kind` is the list of scheduled transfers that it would stand in. */
export type Transfer = ScheduledTransferItem & {
  kind: 'internal' | 'national' | 'SPTR'
  /** For the destination's statement. */
  destinationDescription?: string
  expenses: Expense[]
}

/** A company's transfer that waits for a further signature. `execute` carries it out. */
export type PendingTransfer = Transfer & { insertionDate: string; userCode: string }

/** Customers of the bank who can't log in. What they are sent shows nowhere. */
const otherHolders = { '00412655310001': 'Marta Figueiredo', '00738812010001': 'Latoaria Moderna' }

/** The current account at this bank that has this number, NIB or IBAN. */
export function findInBank(state: State, reference: string) {
  const known = [
    ...Object.values(state.customers).flatMap(customer =>
      customer.accounts.map(account => ({ ...account, holder: customer.name, books: { customer, account } })),
    ),
    ...Object.entries(otherHolders).map(([number, holder]) => ({ number, holder, currency: 'EUR', books: undefined })),
  ]
  return known.find(({ number }) => [number, nibOf(number), `PT50${nibOf(number)}`].includes(reference.toUpperCase()))
}

export const totalOf = (expenses: Expense[]) => cents(expenses.reduce((sum, { amount }) => sum + amount, 0))

export const runsToday = (state: State, transfer: Transfer) =>
  !transfer.isRecurringTransfer && transfer.nextTransferDate <= today(state)

/** Moves the money of a transfer for today, and keeps any other among the customer's scheduled ones. */
export function execute(payer: Pick<SignedInCall, 'state' | 'customer'>, transfer: Transfer) {
  const { state, customer } = payer
  if (!runsToday(state, transfer)) return void customer.scheduledTransfers.push(transfer)

  const { amount, currency, expenses, destinationAccountOwner: payee } = transfer
  const account = requireAccount(customer.accounts, transfer, 'originAccount')
  requireFunds(account, amount + totalOf(expenses))
  const description = transfer.description || `Transferência para ${payee}`
  debit(payer, account, amount, { type: 'transfer', description, counterpart: payee, category: [4, 26] })
  for (const { description, amount } of expenses) debit(payer, account, amount, { type: 'pricing', description })

  const books = findInBank(state, transfer.destinationAccount)?.books
  if (!books) return
  const rate = eurosFor(currency) / eurosFor(books.account.currency)
  credit({ state, customer: books.customer }, books.account, cents(amount * rate), {
    type: 'transfer',
    description: transfer.destinationDescription || `Transferência de ${customer.name}`,
    counterpart: customer.name,
    category: [9, 54],
  })
}
