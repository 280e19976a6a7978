import type { CreditAccount, CurrentAccount, TermAccount } from '../src/api/records/accounts.ts'
import { addDays, addMonths, dayOf } from './calendar.ts'
import { cents, type Entry, enter, type Movement } from './ledger.ts'

export type Books = {
  /** The current accounts. */
  accounts: CurrentAccount[]
  termAccounts: TermAccount[]
  creditAccounts: CreditAccount[]
  /** By account number, newest first. */
  movements: Record<string, Movement[]>
  /** Those ordered for a later day. */
  reinforcements?: { deposit: string; account: string; amount: number; date: string }[]
}

/** Comes on a day of every month, or every so many days. With `upTo` its amount varies. */
type Habit = Entry & { amount: number; upTo?: number } & ({ monthly: number } | { every: number })

const MORTGAGE = 486.2

// The categories and subcategories are those of subjects/movements.ts.
// biome-ignore format: one line for each
const habits: Record<string, Habit[]> = {
  '00412870510001': [
    { monthly: 25, amount: 2075, type: 'credit', description: 'Ordenado', counterpart: 'Estúdio Maré, Lda.', category: [10, 57] },
    { monthly: 26, amount: -350, type: 'transfer', description: 'Transferência para Conta Família', counterpart: 'Ana Ribeiro', category: [4, 26] },
    { monthly: 2, amount: -MORTGAGE, type: 'directDebit', description: 'Prestação Crédito Habitação', category: [3, 18] },
    { monthly: 8, amount: -48, upTo: -86, type: 'directDebit', description: 'Luz do Tejo', category: [3, 14] },
    { monthly: 12, amount: -17, upTo: -29, type: 'directDebit', description: 'Águas da Colina', category: [3, 12] },
    { monthly: 15, amount: -42.9, type: 'directDebit', description: 'Fibra Lusa', category: [3, 21] },
    { monthly: 5, amount: -120, type: 'transfer', description: 'Aulas de música', counterpart: 'Marta Figueiredo', category: [5, 28] },
    { every: 5, amount: -24, upTo: -96, type: 'payment', description: 'Mercado do Bairro', category: [1, 3] },
    { every: 8, amount: -14, upTo: -52, type: 'payment', description: 'Tasca do Alpendre', category: [1, 2] },
    { every: 13, amount: -42, upTo: -68, type: 'payment', description: 'Posto da Marginal', category: [2, 4] },
    { every: 17, amount: -60, type: 'atm', description: 'Levantamento', category: [4, 24] },
    { every: 23, amount: -8, upTo: -41, type: 'payment', description: 'Farmácia Central', category: [7, 43] },
    { every: 19, amount: -12, upTo: -75, type: 'onlinePayment', description: 'Bilheteira do Teatro', category: [6, 36] },
    { every: 29, amount: -35, upTo: -140, type: 'payment', description: 'Loja do Linho', category: [8, 50] },
  ],
  '00412870510002': [
    { monthly: 26, amount: 350, type: 'transfer', description: 'Transferência de Conta Ordenado', counterpart: 'Ana Ribeiro', category: [9, 54] },
    { monthly: 6, amount: -185, type: 'directDebit', description: 'Colégio das Amendoeiras', category: [5, 29] },
    { monthly: 28, amount: -4.16, type: 'pricing', description: 'Comissão de manutenção' },
  ],
  '00412870520001': [
    { every: 90, amount: 300, type: 'transfer', description: 'Reforço para viagens', counterpart: 'Ana Ribeiro', category: [9, 54] },
    { every: 70, amount: -90, upTo: -240, type: 'onlinePayment', description: 'Harbour Inn', category: [6, 37] },
  ],
  '00739104410001': [
    { every: 4, amount: 3100, upTo: 9800, type: 'transfer', description: 'Recebimento de fatura', counterpart: 'Mercearias do Norte, S.A.', category: [9, 54] },
    { every: 9, amount: -2400, upTo: -6100, type: 'transfer', description: 'Compra de pescado', counterpart: 'Lota da Barra', category: [1, 1] },
    { monthly: 27, amount: -24800, type: 'debit', description: 'Processamento de ordenados', category: [4, 26] },
    { monthly: 20, amount: -4200, upTo: -5600, type: 'payment', description: 'Pagamento ao Estado', category: [4, 23] },
    { monthly: 10, amount: -3000, type: 'transfer', description: 'Transferência para Conta Fornecedores', counterpart: 'Moinho Novo, Lda.' },
  ],
  '00739104410002': [
    { monthly: 10, amount: 3000, type: 'transfer', description: 'Transferência de Conta Empresa', counterpart: 'Moinho Novo, Lda.' },
    { every: 7, amount: -520, upTo: -980, type: 'check', description: 'Cheque a fornecedor', counterpart: 'Latoaria Moderna' },
  ],
}

/** A year of the account's habits, which ends at its balance. The same day always brings the same amounts. */
function history(account: CurrentAccount, today: string) {
  const year = Array.from({ length: 365 }, (_, index) => addDays(today, index - 365))
  const entries = year.flatMap(date => {
    const count = Date.parse(date) / 86_400_000
    return (habits[account.number] ?? [])
      .filter(habit => ('every' in habit ? count % habit.every === 0 : Number(date.slice(-2)) === habit.monthly))
      .map(({ amount, upTo = amount, type, description, counterpart, category }) => ({
        entry: { type, description, counterpart, category },
        date,
        amount: cents(amount + (upTo - amount) * Math.abs(Math.sin(count * amount))),
      }))
  })
  const opened = { ...account, balance: entries.reduce((left, { amount }) => cents(left - amount), account.balance) }
  const movements: Movement[] = []
  for (const { entry, date, amount } of entries) enter(movements, opened, date, amount, entry)
  return movements
}

function books(accounts: CurrentAccount[], termAccounts: TermAccount[], creditAccounts: CreditAccount[]): Books {
  const movements = Object.fromEntries(accounts.map(account => [account.number, history(account, dayOf(Date.now()))]))
  for (const deposit of termAccounts) {
    const opening: Movement[] = []
    const entry: Entry = { type: 'credit', description: 'Constituição do depósito' }
    enter(opening, { ...deposit, balance: 0 }, deposit.constitutionDate, deposit.balance, entry)
    movements[deposit.number] = opening
  }
  return { accounts, termAccounts, creditAccounts, movements }
}

type Terms = { days: number; rate: number; openedDaysAgo: number; isFlexible: boolean }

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
    branch: '0041',
    product: 'DEP_PRAZO',
    component: terms.isFlexible ? 'DP_FLEX' : 'DP_FIXO',
    componentDescription: terms.isFlexible ? 'Depósito Flexível' : 'Depósito de Taxa Fixa',
  }
}

function mortgage(): CreditAccount {
  const today = dayOf(Date.now())
  const next = addMonths(`${today.slice(0, 8)}02`, Number(today.slice(-2)) > 2 ? 1 : 0)
  const instalments = [0, 1, 2].map(month => ({ date: addMonths(next, month), interest: cents(214.35 - month * 0.6) }))
  return {
    number: '00412870530001',
    name: 'Crédito Habitação',
    currency: 'EUR',
    solicitedAmount: 120_000,
    amortizedCapital: 21_069.23,
    debtToEquity: 98_930.77,
    irregularCapital: '',
    startDate: addMonths(next, -85),
    maturityDate: addMonths(next, 268),
    interestRate: 2.6,
    nextMovements: instalments.flatMap(({ date, interest }) => [
      { type: 'amortization', date, value: cents(MORTGAGE - interest) },
      { type: 'interest', date, value: interest },
    ]),
  }
}

export const privateBooks = () =>
  books(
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

export const corporateBooks = () =>
  books(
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
