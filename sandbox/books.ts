/*
 * Makes up a year of history for the customers' accounts, in which balances, movements, cards and
 * deposits fit together. `habits` says what comes and goes on an account, `daysOf` turns a habit
 * into dates, and `history` gives these their amounts and enters them so that the year ends at the
 * balance wanted. `books` does so for each current account and adds an opening movement for each
 * term deposit. The habits' dates and amounts follow from the calendar and not from chance, so a
 * day can be repeated in a test.
 */
import type { CreditAccount, CurrentAccount, TermAccount } from '../src/api/records/accounts.ts'
import { addDays, addMonths, dayOf, daysBetween, monthlyDays } from './calendar.ts'
import { cents, type Entry, enter, type Movement } from './ledger.ts'
import { type Card, corporateCards, privateCards } from './wallets.ts'

/**
 * What a customer holds. The keys of `movements` are the numbers of current accounts and term
 * deposits; credit accounts have none.
 */
export type Books = {
  /** The current accounts. */
  accounts: CurrentAccount[]
  termAccounts: TermAccount[]
  creditAccounts: CreditAccount[]
  cards: Card[]
  /** By account number, newest first. */
  movements: Record<string, Movement[]>
  /** Those ordered for a later day. */
  reinforcements?: { deposit: string; account: string; amount: number; date: string }[]
}

/**
 * Comes once, on a day of every month, or every so many days, and then perhaps only the last so many `times`. With `upTo`
 * its amount varies. The agenda announces those of a `group`; a `fee` is what their collection costs.
 */
type Habit = Entry & { amount: number; upTo?: number; times?: number; group?: string; fee?: number } & (
    | { monthly: number }
    | { every: number }
    | { daysAgo: number }
  )

/**
 * The whole instalment. The direct debit among the habits and the coming movements of the credit
 * both use it, so that they can't drift apart.
 */
const MORTGAGE = 486.2
/**
 * Shared for the same reason: the debits of the past and the instalments to come fall on one day
 * of the month.
 */
const MORTGAGE_DAY = 2
/** What pays Ana's purchases. */
const card = '4100101'

// The categories and subcategories are those of subjects/movements.ts. The standing transfers are those of schedules.ts.
// biome-ignore format: one line for each
export const habits: Record<string, Habit[]> = {
  '00412870510001': [
    { monthly: 25, amount: 2075, type: 'credit', description: 'Ordenado', counterpart: 'Estúdio Maré, Lda.', category: [10, 57] },
    { daysAgo: 150, amount: 3100, type: 'credit', description: 'Prémio anual', counterpart: 'Estúdio Maré, Lda.', category: [10, 58] },
    { monthly: 26, amount: -350, type: 'transfer', description: 'Transferência para Conta Família', counterpart: 'Ana Ribeiro', category: [4, 26] },
    { monthly: MORTGAGE_DAY, amount: -MORTGAGE, type: 'directDebit', description: 'Prestação Crédito Habitação', category: [3, 18], group: 'Casa', fee: 0 },
    { monthly: 8, amount: -48, upTo: -86, type: 'directDebit', description: 'Luz do Tejo', category: [3, 14], group: 'Casa' },
    { monthly: 12, amount: -17, upTo: -29, type: 'directDebit', description: 'Águas da Colina', category: [3, 12], group: 'Casa' },
    { monthly: 15, amount: -42.9, type: 'directDebit', description: 'Fibra Lusa', category: [3, 21], group: 'Casa' },
    { monthly: 5, amount: -120, type: 'transfer', description: 'Aulas de música', counterpart: 'Marta Figueiredo', category: [5, 28] },
    { every: 5, amount: -18, upTo: -72, type: 'payment', description: 'Mercado do Bairro', category: [1, 3], card },
    { every: 8, amount: -14, upTo: -52, type: 'payment', description: 'Tasca do Alpendre', category: [1, 2], card },
    { every: 13, amount: -42, upTo: -68, type: 'payment', description: 'Posto da Marginal', category: [2, 4], card },
    { every: 17, amount: -60, type: 'atm', description: 'Levantamento', category: [4, 24], card },
    { every: 23, amount: -8, upTo: -41, type: 'payment', description: 'Farmácia Central', category: [7, 43], card },
    { every: 19, amount: -12, upTo: -75, type: 'onlinePayment', description: 'Bilheteira do Teatro', category: [6, 36], card },
    { every: 29, amount: -35, upTo: -140, type: 'payment', description: 'Loja do Linho', category: [8, 50], card },
    { every: 90, amount: -276, type: 'transfer', description: 'Reforço para viagens', counterpart: 'Ana Ribeiro', category: [4, 26] },
    { every: 27, times: 6, amount: -30, upTo: -90, type: 'check', description: 'Cheque', category: [4, 24] },
    { monthly: 5, times: 6, amount: -100, type: 'transfer', description: 'Reforço da poupança Férias nos Açores' },
    { every: 7, times: 8, amount: -15, type: 'transfer', description: 'Reforço da poupança Bicicleta' },
    { daysAgo: 40, amount: -7.75, type: 'pricing', description: 'Requisição de cheques' },
    { daysAgo: 190, amount: -12.5, type: 'pricing', description: 'Requisição de cheques' },
    { daysAgo: 97, amount: -5.2, type: 'pricing', description: 'Anulação de cheques' },
  ],
  '00412870510002': [
    { monthly: 26, amount: 350, type: 'transfer', description: 'Transferência de Conta Ordenado', counterpart: 'Ana Ribeiro', category: [9, 54] },
    { monthly: 6, amount: -185, type: 'directDebit', description: 'Colégio das Amendoeiras', category: [5, 29], group: 'Família' },
    { monthly: 15, amount: -38.4, type: 'directDebit', description: 'Seguro de saúde', category: [7, 46], group: 'Família', fee: 0.5 },
    { monthly: 21, amount: -55, type: 'directDebit', description: 'Condomínio', category: [3, 18], group: 'Casa' },
    { monthly: 28, amount: -4.16, type: 'pricing', description: 'Comissão de manutenção', group: 'Família' },
    { every: 40, times: 2, amount: -25, upTo: -60, type: 'check', description: 'Cheque', category: [4, 24] },
    { daysAgo: 120, amount: -7.75, type: 'pricing', description: 'Requisição de cheques' },
  ],
  '00412870520001': [
    { every: 90, amount: 300, type: 'transfer', description: 'Reforço para viagens', counterpart: 'Ana Ribeiro', category: [9, 54] },
    { every: 70, amount: -90, upTo: -240, type: 'onlinePayment', description: 'Harbour Inn', category: [6, 37] },
  ],
  '00739104410001': [
    { every: 4, amount: 3100, upTo: 9800, type: 'transfer', description: 'Recebimento de fatura', counterpart: 'Mercearias do Norte, S.A.', category: [9, 54] },
    { every: 9, amount: -2400, upTo: -6100, type: 'transfer', description: 'Compra de pescado', counterpart: 'Lota da Barra', category: [1, 1] },
    { monthly: 27, amount: -24800, type: 'debit', description: 'Processamento de ordenados', category: [4, 26], group: 'Tesouraria' },
    { monthly: 20, amount: -4200, upTo: -5600, type: 'payment', description: 'Pagamento ao Estado', category: [4, 23], group: 'Tesouraria' },
    { monthly: 8, amount: -1850, type: 'directDebit', description: 'Renda do armazém', group: 'Tesouraria', fee: 1.5 },
    { monthly: 10, amount: -3000, type: 'transfer', description: 'Transferência para Conta Fornecedores', counterpart: 'Moinho Novo, Lda.' },
    { every: 6, amount: -14, upTo: -75, type: 'payment', description: 'Papelaria do Cais', category: [4, 26], card: '7300101' },
    { every: 11, times: 18, amount: -120, upTo: -410, type: 'check', description: 'Cheque a fornecedor', counterpart: 'Latoaria Moderna' },
    { daysAgo: 25, amount: -25.25, type: 'pricing', description: 'Requisição de cheques' },
    { daysAgo: 210, amount: -25.25, type: 'pricing', description: 'Requisição de cheques' },
  ],
  '00739104410002': [
    { monthly: 10, amount: 3000, type: 'transfer', description: 'Transferência de Conta Empresa', counterpart: 'Moinho Novo, Lda.' },
    { every: 7, amount: -520, upTo: -980, type: 'check', description: 'Cheque a fornecedor', counterpart: 'Latoaria Moderna' },
    { daysAgo: 15, amount: -25.25, type: 'pricing', description: 'Requisição de cheques' },
    { daysAgo: 6, amount: -5.2, type: 'pricing', description: 'Anulação de cheques' },
  ],
}

/**
 * Gives the days on which a habit falls, oldest first. A habit with `daysAgo` has a single day,
 * which moves on with `today`.
 */
function daysOf(habit: Habit, first: string, today: string) {
  if ('monthly' in habit) return monthlyDays(habit.monthly, first, today)
  if ('daysAgo' in habit) return [addDays(today, -habit.daysAgo)]
  // Starts at `first` and leaves `today` out: from 365 days back these are 365 days, and the last
  // is yesterday.
  const year = Array.from({ length: daysBetween(first, today) }, (_, index) => addDays(first, index))
  // Counted from a fixed day and not from `today`, so a habit keeps its dates when the books are
  // made on another day. With `every: 5`, day 20000 counts and 20001 doesn't. Two accounts with
  // the same `every` meet on the same days, as both sides of the transfer for travels must.
  return year.filter(day => dayNumber(day) % habit.every === 0)
}

/**
 * A date without a time is read as midnight UTC, so the division gives a whole number and summer
 * time can't disturb it.
 */
const dayNumber = (day: string) => Date.parse(day) / 86_400_000

/** What has brought a credit card back to its limit, or a prepaid one to its balance, came from the account. */
const cardPayments = (cards: Card[], account: CurrentAccount) =>
  cards
    .filter(({ accountNumber }) => accountNumber === account.number)
    .flatMap(({ name, movements }) =>
      movements
        .filter(({ amount }) => amount > 0)
        .map(({ date, amount, transactionDescriptive }) => {
          // What comes in on the card goes out of the account, so 200 there is -200 here. The
          // card's name tells apart the payments of several cards on one account.
          const entry: Entry = { type: 'debit', description: `${transactionDescriptive} ${name}` }
          return { entry, date, amount: -amount }
        }),
    )

/** A year of the account's habits, which ends yesterday at its balance. The same day always brings the same amounts. */
function history(account: CurrentAccount, cards: Card[], today: string) {
  // An account that has no habits still gets the payments of its cards.
  const entries = (habits[account.number] ?? []).flatMap(habit => {
    // Without `upTo` the range has no width and the amount is fixed. The default of 365 times is
    // as many as a year has days, so it cuts nothing off.
    const { amount, upTo = amount, times = 365, type, description, counterpart, category, card } = habit
    // `slice` keeps the newest days, so `every: 7` with `times: 8` covers the last eight weeks.
    // The sine, its sign dropped, lies between 0 and 1 and picks a place between `amount` and
    // `upTo`: at 0.5, the range from -18 to -72 gives -45. It depends on the day and the amount
    // alone, which is what makes it repeatable.
    return daysOf(habit, addDays(today, -365), today)
      .slice(-times)
      .map(date => ({
        entry: { type, description, counterpart, category, card },
        date,
        amount: cents(amount + (upTo - amount) * Math.abs(Math.sin(dayNumber(date) * amount))),
      }))
  })
  // Oldest first, since each balance builds on the one before. Dates written year first sort
  // rightly as text, and entries of one day keep the order they had.
  const all = [...entries, ...cardPayments(cards, account)].sort((a, b) => a.date.localeCompare(b.date))
  // Reckons back from the closing balance: an account at 100 after +50 and -20 opened at 70.
  // Rounding at each step keeps fractions of a cent from piling up. This is a copy, so that
  // `account` keeps its closing balance while the entries are made.
  const opened = { ...account, balance: all.reduce((left, { amount }) => cents(left - amount), account.balance) }
  const movements: Movement[] = []
  for (const { entry, date, amount } of all) enter(movements, opened, date, amount, entry)
  return movements
}

function books(
  cards: Card[],
  accounts: CurrentAccount[],
  termAccounts: TermAccount[],
  creditAccounts: CreditAccount[],
): Books {
  // Read once, so that the histories of all the accounts end on the same day, even around
  // midnight.
  const today = dayOf(Date.now())
  const movements = Object.fromEntries(accounts.map(account => [account.number, history(account, cards, today)]))
  for (const deposit of termAccounts) {
    const opening: Movement[] = []
    const entry: Entry = { type: 'credit', description: 'Constituição do depósito' }
    // Entered on a copy that starts at 0, so that one credit of the whole sum leads to the
    // deposit's balance. Starting from the deposit itself would count the sum twice.
    enter(opening, { ...deposit, balance: 0 }, deposit.constitutionDate, deposit.balance, entry)
    movements[deposit.number] = opening
  }
  return { accounts, termAccounts, creditAccounts, cards, movements }
}

/**
 * `days` is the whole term. `isFlexible` settles together whether money can be added or taken out
 * and which product the deposit is.
 */
type Terms = { days: number; rate: number; openedDaysAgo: number; isFlexible: boolean }

/**
 * Both dates are reckoned from today. `openedDaysAgo` must stay below `days`, or the deposit would
 * have matured already: 730 days opened 410 days ago leave 320. The branch is the first four
 * digits of the number.
 */
function deposit(number: string, name: string, balance: number, terms: Terms): TermAccount {
  const constitutionDate = addDays(dayOf(Date.now()), -terms.openedDaysAgo)
  return {
    number,
    name,
    balance,
    currency: 'EUR',
    paydays: String(terms.days),
    interestRate: String(terms.rate),
    constitutionDate,
    maturityDate: addDays(constitutionDate, terms.days),
    canReinforce: terms.isFlexible,
    canMobilize: terms.isFlexible,
    isSaving: terms.isFlexible,
    branch: number.slice(0, 4),
    product: terms.isFlexible ? 'DEP_FLEX' : 'DEP_PRAZO',
    component: terms.isFlexible ? 'DP_FLEX' : 'DP_FIXO',
    componentDescription: terms.isFlexible ? 'Depósito Flexível' : 'Depósito de Taxa Fixa',
  }
}

function mortgage(): CreditAccount {
  const today = dayOf(Date.now())
  // Four months ahead are searched so that there are three payment days to keep, wherever in the
  // month today lies.
  const days = monthlyDays(MORTGAGE_DAY, today, addMonths(today, 4)).slice(0, 3)
  // The instalment stays the same while its interest falls by 0.60 a month. The first splits into
  // 214.35 of interest and 271.85 of capital, the second into 213.75 and 272.45.
  const instalments = days.map((date, month) => ({ date, interest: cents(214.35 - month * 0.6) }))
  // What is paid off and what is still owed must add up to the loan: 21,069.23 and 98,930.77 make
  // 120,000.
  return {
    number: '00412870530001',
    name: 'Crédito Habitação',
    currency: 'EUR',
    solicitedAmount: 120_000,
    amortizedCapital: 21_069.23,
    debtToEquity: 98_930.77,
    irregularCapital: '',
    startDate: addMonths(today, -85),
    maturityDate: addMonths(today, 268),
    interestRate: 2.6,
    nextMovements: instalments.flatMap(({ date, interest }) => [
      { type: 'amortization', date, value: cents(MORTGAGE - interest) },
      { type: 'interest', date, value: interest },
    ]),
  }
}

/**
 * A function and not a constant, because the dates hang on the day of the call. The balances of
 * the current accounts are closing balances, from which `history` reckons back. Their numbers must
 * be the keys of `habits`, or the accounts stay without habits.
 */
export const privateBooks = () =>
  books(
    privateCards(),
    [
      { number: '00412870510001', name: 'Conta Ordenado', balance: 3482.17, currency: 'EUR', isDefault: true },
      { number: '00412870510002', name: 'Conta Família', balance: 12650.4, currency: 'EUR', isDefault: false },
      { number: '00412870520001', name: 'Conta Viagens', balance: 845, currency: 'USD', isDefault: false },
    ],
    [
      deposit('00412870540001', 'Poupança Flexível', 5000, {
        days: 730,
        rate: 1.8,
        openedDaysAgo: 410,
        isFlexible: true,
      }),
      deposit('00412870540002', 'Depósito a 3 anos', 15_000, {
        days: 1095,
        rate: 2.6,
        openedDaysAgo: 520,
        isFlexible: false,
      }),
    ],
    [mortgage()],
  )

/**
 * The suppliers' account closes below zero, so it relies on an overdraft. A change to its habits
 * or its balance must keep each day of the year within that, which the last test in bank.test.ts
 * checks.
 */
export const corporateBooks = () =>
  books(
    corporateCards(),
    [
      { number: '00739104410001', name: 'Conta Empresa', balance: 184920.55, currency: 'EUR', isDefault: true },
      { number: '00739104410002', name: 'Conta Fornecedores', balance: -2310.8, currency: 'EUR', isDefault: false },
    ],
    [
      deposit('00739104440001', 'Reserva de Tesouraria', 60_000, {
        days: 730,
        rate: 2.1,
        openedDaysAgo: 380,
        isFlexible: true,
      }),
    ],
    [],
  )
