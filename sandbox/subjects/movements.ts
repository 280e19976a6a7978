/*
 * Serves a customer's movements: a filtered and paged list, the details of one, its receipt, and
 * the change of its category. All but the fixed list of categories start from the signed-in
 * customer's own accounts, so an account number from elsewhere is refused. A movement stores its
 * category as a pair of ids, which is turned into full objects when it is sent. Changing the
 * category writes to the stored movement, so later lists show it.
 */
import type {
  AccountMovement,
  CategoriesReply,
  MovementDetails,
  MovementPage,
} from '../../src/api/records/movements.ts'
import { DAY } from '../calendar.ts'
import type { Movement } from '../ledger.ts'
import { pageOf } from '../paging.ts'
import { invalidField } from '../Refusal.ts'
import type { Route, SignedInCall } from '../route.ts'
import { document, money } from './accounts.ts'

/**
 * The name doubles as a key, and the description is the same text with spaces: "car-payments"
 * becomes "car payments".
 */
const named = (id: number, name: string) => ({ id, name, description: name.replaceAll('-', ' ') })

/** Its subcategories are numbered on from `first`. */
const category = (id: number, name: string, defaultSubcategory: number, first: number, subcategories: string) => ({
  ...named(id, name),
  defaultSubcategory,
  subcategories: subcategories.split(' ').map((word, index) => named(first + index, word)),
})

// biome-ignore format: one line for each
export const categories: CategoriesReply['categories'] = {
  expenses: {
    defaultCategory: 4,
    items: [
      category(1, 'food', 1, 1, 'others restaurant supermarket'),
      category(2, 'transportation', 5, 4, 'fuel single-tax-circulation other social-passes-public-transportation tolls-parking car-payments auto-insurance repairs'),
      category(3, 'home', 13, 12, 'water home-decoration-equipment electricity gas imi-sewage-fees other house-condominium-features life-insurance-associate-credit domestic-services television-internet-telephone'),
      category(4, 'miscellaneous', 24, 22, 'consumer-credit taxes-pension-funds-other-taxes withdrawals-checks-paid foreign-visa-movements other gifts'),
      category(5, 'education-professional-expenses', 31, 28, 'education-training tuition books-school-supplies other professional-union-quotas'),
      category(6, 'leisure-tourism', 33, 33, 'pets sports-equipment gambling shows-cultural-activities hotels-travel newspapers-magazines-tobacco books-disks-movies other'),
      category(7, 'health-personal-care', 42, 41, 'consultations-hospital-expenses aesthetics pharmacy other reimbursement-expenses health-life-insurance'),
      category(8, 'clothing-shoes', 48, 47, 'accessories footwear other clothing'),
    ],
  },
  revenue: {
    defaultCategory: 9,
    items: [
      category(9, 'miscellaneous', 53, 51, 'checking-deposit cash-deposit interest-dividends other unclassified-revenue rent'),
      category(10, 'salary-pensions', 57, 57, 'salary other pensions'),
    ],
  },
}

/**
 * Ids are compared strictly, so the text "4" does not match the number 4. The subcategory is
 * sought only inside the category found: 4 with 24 gives miscellaneous and
 * withdrawals-checks-paid, while 4 with 1 gives a category and no subcategory. Subcategory ids
 * come from the position of a word in its list, so inserting a word shifts those after it, and the
 * pairs already stored would then mean something else.
 */
function classification(categoryId: unknown, subcategoryId: unknown) {
  const category = [...categories.expenses.items, ...categories.revenue.items].find(({ id }) => id === categoryId)
  return { category, subcategory: category?.subcategories.find(({ id }) => id === subcategoryId) }
}

/**
 * Current, term and credit accounts are searched alike. An account that has no movements yet gives
 * an empty list, while an unknown number is refused.
 */
function movementsOf({ customer }: SignedInCall, accountNumber: unknown) {
  const { accounts, termAccounts, creditAccounts, movements } = customer
  const account = [...accounts, ...termAccounts, ...creditAccounts].find(({ number }) => number === accountNumber)
  if (!account) throw invalidField('accountNumber')
  return movements[account.number] ?? []
}

/**
 * The two ids may come from the path or from the body, which is why they are taken as unknown
 * values and compared strictly.
 */
function requireMovement(call: SignedInCall, { accountNumber, movementId }: Record<string, unknown>) {
  const movement = movementsOf(call, accountNumber).find(({ id }) => id === movementId)
  if (!movement) throw invalidField('movementId')
  return movement
}

/** The bounds of an amount are those of its size, whichever way it went. */
function filterOf(query: SignedInCall['query']) {
  for (const name of ['initialDate', 'finalDate']) if (query[name] && !DAY.test(query[name])) throw invalidField(name)
  // A missing amount counts as 0 here and passes; text that is not a number is refused before it
  // can reach the comparisons, where NaN would match nothing.
  for (const name of ['minAmount', 'maxAmount']) if (Number.isNaN(Number(query[name] ?? 0))) throw invalidField(name)
  // Each default leaves its side open: an empty text sorts before every date, and "9999" after the
  // dates of earlier years. Dates are compared as text, which follows the calendar only while they
  // are written with the year first.
  const { initialDate = '', finalDate = '9999', minAmount = 0, maxAmount = Infinity, transactionType } = query
  const words = query.description?.toLowerCase() ?? ''

  // A movement has to pass every condition. An amount of -25 passes a minimum of 20, and an amount
  // of exactly 0 counts as a debit.
  return ({ date, amount, description }: Movement) =>
    date >= initialDate &&
    date <= finalDate &&
    Math.abs(amount) >= Number(minAmount) &&
    Math.abs(amount) <= Number(maxAmount) &&
    description.toLowerCase().includes(words) &&
    (!transactionType || transactionType === (amount > 0 ? 'credit' : 'debit'))
}

/**
 * Without a stored pair, neither category nor subcategory is added to the row. A counterpart is
 * shown as beneficiary for transfers only.
 */
function listed({ id, type, description, date, amount, currency, counterpart, category }: Movement): AccountMovement {
  const beneficiary = type === 'transfer' && counterpart ? { name: counterpart } : undefined
  return { id, type, description, date, amount, currency, beneficiary, ...(category && classification(...category)) }
}

/**
 * Filters before paging, so that a page is cut from the matching movements alone.
 */
function listMovements(call: SignedInCall): MovementPage {
  const { rows, offset } = pageOf(movementsOf(call, call.params.accountNumber).filter(filterOf(call.query)), call.query)
  return { movements: rows.map(listed), offset }
}

function movementDetails(call: SignedInCall): MovementDetails {
  const movement = requireMovement(call, call.params)
  // Takes the subcategory out of the row, as the details carry only the category.
  const { subcategory: _, ...row } = listed(movement)
  // The sign decides the name of the field: with 50 the counterpart is the payer, with -50 the
  // payee. The report's path is this request's own path with a suffix, which has to match the
  // receipt route below.
  return {
    ...row,
    [movement.amount > 0 ? 'payer' : 'payee']: movement.counterpart,
    estimatedBalance: movement.balance,
    valueDate: movement.date,
    // The bank's own charges have no receipt.
    report: movement.type === 'pricing' ? undefined : { method: 'GET', path: `${call.path}/report` },
  }
}

function receipt(call: SignedInCall) {
  const { date, description, amount, currency } = requireMovement(call, call.params)
  const account = { number: String(call.params.accountNumber) }
  return document(call, account, { PT: 'Comprovativo de movimento', EN: 'Movement receipt' }, [
    [{ PT: 'Data do movimento', EN: 'Booked on' }, date],
    [{ PT: 'Descrição', EN: 'Description' }, description],
    [{ PT: 'Montante', EN: 'Amount' }, money(call, amount, currency)],
  ])
}

/**
 * Everything is checked before the one assignment, so a refused request leaves the movement as it
 * was.
 */
function mapCategory(call: SignedInCall) {
  const movement = requireMovement(call, call.body)
  const { category, subcategory } = classification(call.body.categoryId, call.body.subcategoryId)
  if (!category) throw invalidField('categoryId')
  if (!subcategory) throw invalidField('subcategoryId')
  movement.category = [category.id, subcategory.id]
  return {}
}

export const movementRoutes: Route[] = [
  { method: 'GET', path: 'movements/categories', answer: (): CategoriesReply => ({ categories }) },
  { method: 'PUT', path: 'movements/categorization', answer: mapCategory },
  { method: 'GET', path: 'accounts/:accountNumber/movements', answer: listMovements },
  { method: 'GET', path: 'accounts/:accountNumber/movements/:movementId', answer: movementDetails },
  { method: 'GET', path: 'accounts/:accountNumber/movements/:movementId/report', answer: receipt },
]
