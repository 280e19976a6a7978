/*
 * Fixed data for the payment routes: who can be paid, in which category, and which amounts are
 * accepted. A payee belongs to the category with the same `acronym`; its amount rules stand either
 * on itself or on each of its products. The state's accounts form a list of their own, as they are
 * paid by transfer.
 */
import type { PaymentCategory, PaymentProduct, PaymentValue } from '../../src/api/records/payments.ts'
import type { StateAccount } from '../../src/api/records/transfers.ts'
import type { Entry } from '../ledger.ts'
import type { emblem } from '../pictures/emblem.ts'

/**
 * `picture` holds the arguments of `emblem` in their order, so a list of payees can spread it
 * straight into that call.
 */
export type Payee = {
  id: string
  name: string
  acronym: string
  picture?: Parameters<typeof emblem>
  /** That of the movement which paying it leaves. */
  category?: Entry['category']
  /**
   * Read for phone payees. Absent or empty, it sets no rule, so the amount is left to the
   * customer.
   */
  values?: PaymentValue[]
  products?: (PaymentProduct & { values: PaymentValue[] })[]
}

/**
 * The link to a payee is `acronym`, compared exactly. Change one here and its payees drop out of
 * the filtered list.
 */
export const paymentCategories: PaymentCategory[] = [
  { name: 'Água e energia', acronym: 'Energia' },
  { name: 'Telecomunicações', acronym: 'Telecom' },
  { name: 'Educação', acronym: 'Ensino' },
  { name: 'Seguros', acronym: 'Seguros' },
]

const fixed = (value: number, description?: string): PaymentValue => ({ type: 'FIXED', value, description })
/**
 * Both ends are accepted: `between(5, 100)` allows 5 and 100 themselves.
 */
const between = (minValue: number, maxValue: number): PaymentValue => ({ type: 'INTERVAL', minValue, maxValue })

/**
 * Spread into each telecom payee, so that their category and ledger category stay alike.
 */
const telecom: Pick<Payee, 'acronym' | 'category'> = { acronym: 'Telecom', category: [3, 21] }

// biome-ignore format: one line for each
export const services: Payee[] = [
  { id: '10611', name: 'Luz do Tejo', acronym: 'Energia', picture: ['sun', '#e08a00'], category: [3, 14] },
  { id: '10342', name: 'Águas da Colina', acronym: 'Energia', picture: ['waves', '#1287a8'], category: [3, 12] },
  { id: '20174', name: 'TV Horizonte', ...telecom, picture: ['screen', '#6b3fa0'], products: [
    { code: '101', description: 'Pacote Família', secondaryDescription: '30 dias', values: [fixed(24.9, 'Um mês'), fixed(69.9, 'Três meses')] },
    { code: '20', description: 'Pacote Base', secondaryDescription: '30 dias', values: [fixed(12.5, 'Um mês')] },
    { code: 'A7', description: 'Saldo de videoclube', values: [between(5, 100)] },
  ] },
  { id: '20813', name: 'Fibra Lusa', ...telecom, picture: ['rings', '#c2185b'] },
  { id: '30227', name: 'Colégio das Amendoeiras', acronym: 'Ensino', category: [5, 29] },
  { id: '40590', name: 'Seguradora do Cabo', acronym: 'Seguros', picture: ['diamond', '#2e7d5b'], category: [2, 10] },
]

// biome-ignore format: one line for each
export const phoneCharges: Payee[] = [
  { id: '50101', name: 'Onda Móvel', ...telecom, picture: ['signal', '#d84315'], values: [fixed(10, 'Voz e SMS'), fixed(15, 'Voz e 5 GB'), between(5, 100)] },
  { id: '50102', name: 'Fala Telecom', ...telecom, picture: ['rings', '#00897b'], values: [fixed(7.5), fixed(12.5), fixed(20)] },
]

// biome-ignore format: one line for each
export const phoneAccounts: Payee[] = [
  { id: '60201', name: 'Onda Móvel Mensal', ...telecom, picture: ['signal', '#37474f'], values: [between(1, 500)] },
  { id: '60202', name: 'Fala Telecom Casa', ...telecom, values: [] },
]

/**
 * A tax transfer must name one of these by its exact `account` text; `name` then becomes the
 * counterpart in the ledger.
 */
export const stateAccounts: StateAccount[] = [
  { id: 1, name: 'Conta Única do Tesouro', shortname: 'Tesouro', account: 'PT50078101120000000100155' },
  { id: 2, name: 'Receitas Aduaneiras', shortname: 'Alfândegas', account: 'PT50078101120000000200259' },
]
