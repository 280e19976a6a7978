import { today } from './calendar.ts'
import { invalidField, Refusal } from './Refusal.ts'
import type { Fields, SignedInCall } from './route.ts'

export type Entry = {
  type: 'check' | 'credit' | 'debit' | 'payment' | 'onlinePayment' | 'atm' | 'directDebit' | 'transfer' | 'pricing'
  description: string
  /** Who paid or was paid. */
  counterpart?: string
  category?: [id: number, subcategoryId: number]
  /** The number of the debit card that paid. */
  card?: string
}

/** `balance` is the account's after the movement. */
export type Movement = Entry & { id: string; date: string; amount: number; currency: string; balance: number }

type Account = { number: string; currency: string; balance: number }

export const cents = (amount: number) => Math.round(amount * 100) / 100

export const sum = (entries: { amount: number }[]) => cents(entries.reduce((total, { amount }) => total + amount, 0))

/** Puts a movement at the head of an account's list, and changes its balance with it. */
export function enter(movements: Movement[], account: Account, date: string, amount: number, entry: Entry) {
  account.balance = cents(account.balance + amount)
  const id = `${date.replaceAll('-', '')}-${account.number}-${movements.length + 1}`
  const movement = { ...entry, id, date, amount, currency: account.currency, balance: account.balance }
  movements.unshift(movement)
  return movement
}

/** The account among the customer's own that a field of the request names. */
export function requireAccount<Own extends { number: string }>(accounts: Own[], fields: Fields, name: string) {
  const account = accounts.find(({ number }) => number === fields[name])
  if (!account) throw invalidField(name)
  return account
}

/** An amount above 0 in whole cents, sent as a number or as a text. */
export function requireAmount(fields: Fields, name = 'amount') {
  const text = String(fields[name])
  if (!/^\d+(\.\d\d?)?$/.test(text) || Number(text) === 0) throw invalidField(name)
  return Number(text)
}

const overdrafts: Record<string, number> = { '00739104410002': 7500 }

/** How far an account may fall below 0. */
export const overdraftOf = ({ number }: Pick<Account, 'number'>) => overdrafts[number] ?? 0

export function requireFunds(account: Account, amount: number) {
  if (account.balance + overdraftOf(account) >= cents(amount)) return
  throw new Refusal('notProcessed', { PT: 'O saldo da conta é insuficiente.', EN: "The account's balance is too low." })
}

/** Whose money moves, and the bank's clock. */
export type Holder = Pick<SignedInCall, 'state' | 'customer'>

export function credit({ state, customer }: Holder, account: Account, amount: number, entry: Entry) {
  const movements = customer.movements[account.number] ?? []
  customer.movements[account.number] = movements
  return enter(movements, account, today(state), amount, entry)
}

/** Refuses what the balance doesn't cover: it may have fallen while the order waited for its confirmation. */
export function debit(holder: Holder, account: Account, amount: number, entry: Entry) {
  requireFunds(account, amount)
  return credit(holder, account, -amount, entry)
}
