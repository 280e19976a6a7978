/*
 * Answers the routes for a customer's accounts: lists, details, average balances, PDF documents
 * and the moving of money into and out of term deposits. Past balances are worked out by undoing
 * later movements from the current balance. The two deposit operations check the request first and
 * return a function that makes the change, which `transaction` builds into routes. Future payments
 * into a deposit wait in `customer.reinforcements` until `settleReinforcements` is called.
 */
import type {
  AccountDetailsReply,
  AccountsReply,
  BalanceReport,
  CreditAccount,
  CurrentAccount,
  CurrentAccountDetails,
  TermAccount,
} from '../../src/api/records/accounts.ts'
import { branches } from '../branches.ts'
import { addDays, addMonths, DAY, daysBetween, today } from '../calendar.ts'
import {
  cents,
  credit,
  debit,
  type Holder,
  overdraftOf,
  requireAccount,
  requireAmount,
  requireFunds,
} from '../ledger.ts'
import { invalidField, Refusal, requireText } from '../Refusal.ts'
import type { Route, SignedInCall, Text } from '../route.ts'
import { transaction } from './confirmation.ts'
import { toPdf } from './receipts.ts'

const BANK_CODE = '0099'
/** Withheld from interest. */
const TAX = 0.28

/** An account's number begins with its branch's. */
const branchOf = ({ number }: { number: string }) => branches.find(({ code }) => number.startsWith(code))?.name ?? ''

/**
 * BigInt is needed because 21 digits exceed what a number holds exactly. The result runs from 98,
 * when the remainder is 0, down to 2, which is padded to "02".
 */
const checkDigits = (digits: string) => String(98n - (BigInt(`${digits}00`) % 97n)).padStart(2, '0')

/** The national number of an account: bank, branch and account, and two check digits. Its IBAN is "PT50" and this. */
export function nibOf(accountNumber: string) {
  // Account "00412870510001" splits into branch "0041" and "2870510001", which is padded to eleven
  // digits. With the bank's code in front that makes the 19 digits "0099004102870510001".
  const digits = `${BANK_CODE}${accountNumber.slice(0, 4)}${accountNumber.slice(4).padStart(11, '0')}`
  return digits + checkDigits(digits)
}

function listAccounts({ customer, query }: SignedInCall): AccountsReply {
  const all = { current: customer.accounts, term: customer.termAccounts, credit: customer.creditAccounts }
  // Without a `type` in the query each entry is compared with itself and stays; an unknown type
  // gives an empty object.
  return Object.fromEntries(Object.entries(all).filter(([type]) => type === (query.type ?? type)))
}

// Details

const currentAccount = ({ customer, params }: SignedInCall) => requireAccount(customer.accounts, params, 'number')

const anyAccount = ({ customer, params }: SignedInCall) =>
  requireAccount([...customer.accounts, ...customer.termAccounts, ...customer.creditAccounts], params, 'number')

/**
 * Gives the balance at the end of `day`, since movements of that same day stay in. With a balance
 * of 100 now and later movements of +30 and -20, the result is 90.
 */
function balanceAt({ customer }: SignedInCall, { number, balance }: CurrentAccount, day: string) {
  const later = (customer.movements[number] ?? []).filter(({ date }) => date > day)
  return cents(later.reduce((left, { amount }) => left - amount, balance))
}

/**
 * Takes the closing balances of `days` days, `lastDay` included. `days` must be at least 1,
 * because `reduce` without a starting value throws on an empty array.
 */
function averageBalance(call: SignedInCall, account: CurrentAccount, lastDay: string, days: number) {
  const balances = Array.from({ length: days }, (_, back) => balanceAt(call, account, addDays(lastDay, -back)))
  return cents(balances.reduce((sum, balance) => sum + balance) / days)
}

/**
 * The reports below take their figures from here as well, so they agree with what the details
 * show.
 */
function currentDetails(call: SignedInCall, account: CurrentAccount) {
  const overdraftLimit = overdraftOf(account)
  return {
    accounting: account.balance,
    available: account.balance,
    authorized: cents(account.balance + overdraftLimit),
    averageAccounting: averageBalance(call, account, today(call.state), 30),
    pendingDebit: 0,
    pendingCredit: 0,
    overdraftLimit,
    bin: nibOf(account.number),
    iban: `PT50${nibOf(account.number)}`,
    bicSwift: 'ZELBPTPL',
    report: { method: 'GET', path: `accounts/${account.number}/report` },
  } satisfies CurrentAccountDetails
}

function details(call: SignedInCall): AccountDetailsReply {
  const account = anyAccount(call)
  const counter = branchOf(account)
  // Term deposits have a balance too, so `paydays` must be tested before `balance`, or a deposit
  // would be described as a current account.
  if ('paydays' in account) return { term: { ...account, component: account.componentDescription, counter } }
  if ('balance' in account) return { current: currentDetails(call, account) }
  const { number, name, currency } = account
  return { credit: { number, name, currency, product: 'CRED_HAB', component: 'Habitação Própria', counter } }
}

/** The average balances of the last days, weeks and months, newest first. */
function balanceHistory(call: SignedInCall): BalanceReport {
  const account = currentAccount(call)
  // Allows 1 to 99 periods, with no leading zero.
  const length = Number(requireText(call.params, 'amount', /^[1-9]\d?$/))
  const last = today(call.state)
  const periods = (days: number, endOf: (back: number) => string) =>
    Array.from({ length }, (_, back) => ({
      date: endOf(back),
      amount: averageBalance(call, account, endOf(back), days),
    }))
  // Weekly windows meet without overlapping: one ends today and the next seven days earlier. A
  // month is the 30 days up to a date that steps back by calendar months.
  return {
    day: periods(1, back => addDays(last, -back)),
    week: periods(7, back => addDays(last, -7 * back)),
    month: periods(30, back => addMonths(last, -back)),
  }
}

// Documents

export const money = ({ language }: SignedInCall, amount: number, currency: string) =>
  `${amount.toLocaleString(language === 'PT' ? 'pt-PT' : 'en-GB', { minimumFractionDigits: 2 })} ${currency}`

/**
 * Puts the holder and the account number above the given rows. A label that is a plain string,
 * such as "IBAN", is printed alike in both languages.
 */
export async function document(
  call: SignedInCall,
  { number }: { number: string },
  title: Text,
  rows: [Text | string, string][],
) {
  const { customer, language } = call
  const all: typeof rows = [
    [{ PT: 'Titular', EN: 'Holder' }, customer.name],
    [{ PT: 'Conta', EN: 'Account' }, number],
    ...rows,
  ]
  return {
    report: await toPdf({
      title: title[language],
      rows: all.map(([label, value]) => [typeof label === 'string' ? label : label[language], value]),
    }),
  }
}

function detailsReport(call: SignedInCall) {
  const account = currentAccount(call)
  const { accounting, available, authorized } = currentDetails(call, account)
  return document(call, account, { PT: 'Detalhes da conta', EN: 'Account details' }, [
    [{ PT: 'Saldo contabilístico', EN: 'Book balance' }, money(call, accounting, account.currency)],
    [{ PT: 'Saldo disponível', EN: 'Available balance' }, money(call, available, account.currency)],
    [{ PT: 'Saldo autorizado', EN: 'Authorized balance' }, money(call, authorized, account.currency)],
    [{ PT: 'Data', EN: 'Date' }, today(call.state)],
  ])
}

function ibanReport(call: SignedInCall) {
  const account = currentAccount(call)
  const { bin, iban, bicSwift } = currentDetails(call, account)
  return document(call, account, { PT: 'Comprovativo de IBAN', EN: 'Proof of IBAN' }, [
    ['NIB', bin],
    ['IBAN', iban],
    ['BIC/SWIFT', bicSwift],
  ])
}

/**
 * Keyed by the movement's type, so a new type fails to compile until it has a label here.
 */
const instalmentKinds: Record<CreditAccount['nextMovements'][number]['type'], Text> = {
  income: { PT: 'Renda', EN: 'Instalment' },
  amortization: { PT: 'Amortização', EN: 'Amortization' },
  interest: { PT: 'Juros', EN: 'Interest' },
}

function financialPlan(call: SignedInCall) {
  const loan = requireAccount(call.customer.creditAccounts, call.params, 'number')
  return document(call, loan, { PT: 'Plano financeiro', EN: 'Repayment schedule' }, [
    [{ PT: 'Capital em dívida', EN: 'Outstanding capital' }, money(call, loan.debtToEquity, loan.currency)],
    ...loan.nextMovements.map(({ type, date, value }): [string, string] => [
      `${date} ${instalmentKinds[type][call.language]}`,
      money(call, value, loan.currency),
    ]),
  ])
}

// Term deposits

function termOperation(call: SignedInCall, allowedBy: 'canReinforce' | 'canMobilize', accountField: string) {
  const { state, customer, params, body } = call
  const deposit = requireAccount(customer.termAccounts, params, 'number')
  const account = requireAccount(customer.accounts, body, accountField)
  const date = requireText(body, 'date', DAY)
  if (date < today(state)) throw invalidField('date')
  // The request, the deposit and the current account must all share one currency, because amounts
  // move between them without conversion.
  if (body.currency !== deposit.currency || account.currency !== deposit.currency) throw invalidField('currency')
  if (!deposit[allowedBy]) {
    throw new Refusal('notProcessed', {
      PT: 'O depósito não permite esta operação.',
      EN: 'The deposit does not allow this.',
    })
  }
  return { deposit, account, date, amount: requireAmount(body) }
}

function payIn(call: Holder, account: CurrentAccount, deposit: TermAccount, amount: number) {
  debit(call, account, amount, { type: 'transfer', description: `Reforço de ${deposit.name}` })
  credit(call, deposit, amount, { type: 'credit', description: 'Reforço', counterpart: account.name })
}

/** Carries out those whose day has come. One that the account doesn't cover lapses. */
export function settleReinforcements(call: Holder) {
  const { state, customer } = call
  const due = customer.reinforcements?.filter(({ date }) => date <= today(state)) ?? []
  // Due orders leave the list before any is paid, so none runs twice, and one that can't be paid
  // isn't tried again.
  customer.reinforcements = customer.reinforcements?.filter(order => !due.includes(order))
  for (const order of due) {
    const account = customer.accounts.find(({ number }) => number === order.account)
    const deposit = customer.termAccounts.find(({ number }) => number === order.deposit)
    // Each order sees the balance that the earlier ones left: with 100 in the account and two
    // orders of 60, the first is paid and the second lapses. An order also lapses if its account
    // or deposit no longer exists.
    if (account && deposit && account.balance >= order.amount) payIn(call, account, deposit, order.amount)
  }
}

function reinforce(call: SignedInCall) {
  const { state, customer } = call
  const { deposit, account, date, amount } = termOperation(call, 'canReinforce', 'accountToDebit')
  if (date > today(state)) {
    // Keeps the account numbers rather than the objects, so both are looked up afresh when the day
    // comes.
    const order = { deposit: deposit.number, account: account.number, amount, date }
    return () => {
      customer.reinforcements = [...(customer.reinforcements ?? []), order]
      return {}
    }
  }
  // Checked while the request is being prepared; nothing changes until the returned function runs.
  requireFunds(account, amount)
  return () => {
    payIn(call, account, deposit, amount)
    return {}
  }
}

function mobilize(call: SignedInCall) {
  const { state, customer } = call
  const { deposit, account, amount } = termOperation(call, 'canMobilize', 'accountToCredit')
  requireFunds(deposit, amount)
  return () => {
    const years = daysBetween(deposit.constitutionDate, today(state)) / 365
    // Simple interest on the amount taken out, less tax, for the time since the deposit was made.
    // Taking out 1000 at 2 percent after 365 days gives 1000 * 0.02 * 1 * 0.72 = 14.40. It is
    // credited on top and not taken from the deposit.
    const interestCredited = cents(amount * (Number(deposit.interestRate) / 100) * years * (1 - TAX))
    debit(call, deposit, amount, { type: 'debit', description: 'Mobilização', counterpart: account.name })
    credit(call, account, amount, { type: 'transfer', description: `Mobilização de ${deposit.name}` })
    // A deposit made today has earned nothing, and this avoids a movement of zero.
    if (interestCredited > 0) {
      credit(call, account, interestCredited, { type: 'credit', description: `Juros de ${deposit.name}` })
    }
    // An emptied deposit is closed.
    if (deposit.balance === 0) customer.termAccounts = customer.termAccounts.filter(other => other !== deposit)
    return { accountCredited: account.number, interestCredited }
  }
}

export const accountRoutes: Route[] = [
  { method: 'GET', path: 'accounts', answer: listAccounts },
  { method: 'GET', path: 'accounts/:number', answer: details },
  {
    method: 'PUT',
    path: 'accounts/:number',
    answer(call: SignedInCall) {
      // Changes the name on the customer's own record. The dot in the pattern doesn't match a line
      // break, so a name is a single line of 1 to 35 characters.
      anyAccount(call).name = requireText(call.body, 'name', /^.{1,35}$/)
    },
  },
  { method: 'GET', path: 'accounts/:number/balance-history/last/:amount', answer: balanceHistory },
  { method: 'GET', path: 'accounts/:number/report', answer: detailsReport },
  { method: 'GET', path: 'accounts/:number/iban/report', answer: ibanReport },
  { method: 'GET', path: 'accounts/:number/credit/financial-plan/report', answer: financialPlan },
  ...transaction('PUT', 'accounts/:number/term/reinforce', reinforce),
  ...transaction('PUT', 'accounts/:number/term/mobilize', mobilize),
]
