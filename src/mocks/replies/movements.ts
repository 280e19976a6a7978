/*
 * Gives the movements of current, term and credit accounts, and the details of one current and one
 * term movement. `water` and `deposit` hold what a movement has in common with its details, so the
 * id, date and amount agree in both places. Money going out is negative and money coming in
 * positive.
 */
import type { AccountMovement, MovementDetails } from '@/api/records/movements'

const miscellaneous = { id: 4, name: 'miscellaneous', description: 'Diversos' }

/**
 * Each subcategory becomes an object whose single key is its position: { 0: 22 }, { 1: 23 } and so
 * on up to { 5: 27 }. The default, 24, therefore stands under key 2, and the chosen subcategory,
 * 26, under key 4.
 */
const categorised = {
  category: {
    ...miscellaneous,
    defaultSubcategory: 24,
    subcategories: [22, 23, 24, 25, 26, 27].map((id, position) => ({ [position]: id })),
  },
  subcategory: { id: 26, name: 'other', description: 'Outros' },
}

const water = {
  id: '20080403-0000075',
  description: 'Pagamento de água',
  date: '2008-04-03',
  amount: -32.5,
  currency: 'EUR',
}
const deposit = {
  id: '20080402-0000012',
  description: 'Constituição de depósito',
  date: '2008-04-02',
  amount: 2000,
  currency: 'EUR',
}

/**
 * Within each account the ids fall from newest to oldest, even where two movements share a date.
 * The credit movements have neither a type nor a category.
 */
export const getMovements = {
  current: [
    { ...water, type: 'payment', ...categorised },
    {
      id: '20080402-0000074',
      description: 'Pagamento de eletricidade',
      date: '2008-04-02',
      amount: -58.14,
      currency: 'EUR',
      type: 'payment',
      ...categorised,
    },
    {
      id: '20080401-0000073',
      description: 'Levantamento',
      date: '2008-04-01',
      amount: -100,
      currency: 'EUR',
      type: 'atm',
      ...categorised,
    },
  ],
  term: [
    { ...deposit, type: 'payment' },
    {
      id: '20080402-0000011',
      description: 'Reforço de depósito',
      date: '2008-04-02',
      amount: 500,
      currency: 'EUR',
      type: 'payment',
    },
  ],
  credit: [
    {
      id: '20080410-0000022',
      description: 'Amortização de capital',
      date: '2008-04-10',
      amount: 277.78,
      currency: 'EUR',
    },
    { id: '20080410-0000021', description: 'Débito de juros', date: '2008-04-10', amount: -19.17, currency: 'EUR' },
  ],
} as const satisfies Record<string, AccountMovement[]>

/**
 * The report path is built from `water.id`, so it follows the movement when the id changes. The
 * term balance fits the list: the earlier 500 plus this deposit of 2000 makes 2500. Credit
 * accounts have no entry here.
 */
export const getMovementDetails = {
  current: {
    ...water,
    type: 'payment',
    fromTo: 'Águas do Vale',
    bin: 'PT50******************154',
    estimatedBalance: 822.92,
    category: miscellaneous,
    paymentId: 4821,
    report: { path: `accounts/03995184830003/movements/${water.id}/report`, method: 'GET' },
    valueDate: '2008-04-03',
    documentNumber: '000075',
    documentType: 'PAG',
    operationNumber: '014673201',
    hasImage: false,
  },
  term: { ...deposit, estimatedBalance: 2500 },
} satisfies Record<string, MovementDetails>
