/*
 * Offers term deposits from a fixed catalogue, describes their conditions in a PDF and opens them.
 * The document and the subscription pass through the same check of terms and the same table rows,
 * so they agree on limits, dates and rate. Subscribing has two steps: the request is validated and
 * quoted first, and the returned carryOut then opens the deposit with those terms and issues the
 * receipt. Opening changes the customer's term accounts, and either moves the money at once or
 * leaves an order for the first day.
 */
import type { TermAccount } from '../../src/api/records/accounts.ts'
import type { TermDepositComponent, TermDepositProductsReply } from '../../src/api/records/termDeposits.ts'
import { addDays, DAY, today } from '../calendar.ts'
import { cents, credit, debit, requireAccount, requireAmount, requireFunds } from '../ledger.ts'
import { invalidField, Refusal, requireText } from '../Refusal.ts'
import type { Fields, Route, SignedInCall, Text } from '../route.ts'
import { money } from './accounts.ts'
import { transaction } from './confirmation.ts'
import { issueReceipt, toPdf } from './receipts.ts'

const PATH = 'accounts/term'
const CURRENCY = 'EUR'

/**
 * Both ends belong to the range, so a minimum equal to the maximum allows a single value.
 */
type Range = [min: number, max: number]
/** The rate rises with the term. */
type Component = { id: string; name: Text; amounts: Range; days: Range; rates: Range }
/**
 * Once a deposit is open, isFlexible decides whether it can be reinforced or mobilized and whether
 * it counts as saving.
 */
type Product = { id: string; name: Text; description: Text; isFlexible: boolean; components: Component[] }

// biome-ignore format: one line for each component
const products: Product[] = [
  {
    id: 'DEP_PRAZO',
    name: { PT: 'Depósitos de taxa fixa', EN: 'Fixed-rate deposits' },
    description: {
      PT: 'Saiba desde o primeiro dia quanto vai receber. O capital fica aplicado até ao vencimento.',
      EN: 'Know from the first day what you will earn. The capital stays invested until maturity.',
    },
    isFlexible: false,
    components: [
      { id: 'DP_180', name: { PT: 'Depósito a 6 Meses', EN: '6-Month Deposit' }, amounts: [500, 100_000], days: [180, 180], rates: [2.1, 2.1] },
      { id: 'DP_365', name: { PT: 'Depósito a 1 Ano', EN: '1-Year Deposit' }, amounts: [1000, 250_000], days: [365, 365], rates: [2.5, 2.5] },
      { id: 'DP_FIXO', name: { PT: 'Depósito de Taxa Fixa', EN: 'Fixed-Rate Deposit' }, amounts: [2500, 500_000], days: [366, 1825], rates: [2.5, 3.1] },
    ],
  },
  {
    id: 'DEP_FLEX',
    name: { PT: 'Depósitos flexíveis', EN: 'Flexible deposits' },
    description: {
      PT: 'Escolha o prazo, reforce quando quiser e levante sempre que precisar.',
      EN: 'Choose the term, add money when you like and take it out whenever you need it.',
    },
    isFlexible: true,
    components: [
      { id: 'DP_FLEX', name: { PT: 'Depósito Flexível', EN: 'Flexible Deposit' }, amounts: [100, 50_000], days: [30, 730], rates: [1, 2] },
    ],
  },
]

/**
 * Reduces each pair of limits to separate minimum and maximum fields and picks the texts in the
 * caller's language.
 */
function catalogue({ language }: SignedInCall): TermDepositProductsReply {
  const listed = ({ id, name, amounts, days, rates }: Component): TermDepositComponent => ({
    id,
    name: name[language],
    minAmount: amounts[0],
    maxAmount: amounts[1],
    minDays: days[0],
    maxDays: days[1],
    minRatePercentage: rates[0],
    maxRatePercentage: rates[1],
  })
  return {
    products: products.map(({ id, name, description, components }) => ({
      id,
      name: name[language],
      description: description[language],
      infoUrl: `https://example.com/deposits/${id}`,
      components: components.map(listed),
    })),
  }
}

const isWithin = (value: number, [min, max]: Range) => value >= min && value <= max

/**
 * Interpolates in a straight line between the two rates. For DP_FLEX, 380 days lie 350 into a span
 * of 700, which gives 1 + 1 * 350 / 700 = 1.5. The longest term is answered first because a fixed
 * term has a span of zero, and 180 days of DP_180 would otherwise divide zero by zero.
 */
function rateFor({ days: [shortest, longest], rates: [lowest, highest] }: Component, days: number) {
  return days === longest ? highest : cents(lowest + ((highest - lowest) * (days - shortest)) / (longest - shortest))
}

/** The deposit that a subscription, or the request for its document, describes. */
function requireTerms({ state, customer }: SignedInCall, fields: Fields, componentField: string) {
  const account = requireAccount(customer.accounts, fields, 'currentAccount')
  const product = products.find(({ id }) => id === fields.product)
  // The component is sought only within the named product, so a valid component under the wrong
  // product is refused. An unknown product is reported under the component's field too. The caller
  // supplies that field's name because the query and the subscription body call it differently.
  const component = product?.components.find(({ id }) => id === fields[componentField])
  if (!product || !component) throw invalidField(componentField)
  const amount = requireAmount(fields)
  if (!isWithin(amount, component.amounts)) throw invalidField('amount')
  // Converting lets the days arrive as text in a query or as a number in a body. A missing value
  // becomes NaN, which the integer test refuses.
  const days = Number(fields.days)
  if (!Number.isInteger(days) || !isWithin(days, component.days)) throw invalidField('days')
  const initialDate = requireText(fields, 'initialDate', DAY)
  // Dates in this form compare correctly as text. Today is accepted as the first day.
  if (initialDate < today(state)) throw invalidField('initialDate')
  const quote = { initialDate, transferDate: addDays(initialDate, days), interestRate: rateFor(component, days) }
  return { account, product, component, amount, days, quote }
}

type Terms = ReturnType<typeof requireTerms>

/**
 * Feeds both the information document and the receipt, so a row added here appears in both.
 */
function rowsOf(call: SignedInCall, { account, component, amount, days, quote }: Terms) {
  const rows: [Text, string][] = [
    [{ PT: 'Produto', EN: 'Product' }, component.name[call.language]],
    [{ PT: 'Conta de origem', EN: 'Source account' }, account.number],
    [{ PT: 'Montante', EN: 'Amount' }, money(call, amount, account.currency)],
    [{ PT: 'Prazo em dias', EN: 'Term in days' }, String(days)],
    [{ PT: 'Taxa anual bruta', EN: 'Gross annual rate' }, `${quote.interestRate}%`],
    [{ PT: 'Início', EN: 'Start' }, quote.initialDate],
    [{ PT: 'Vencimento', EN: 'Maturity' }, quote.transferDate],
  ]
  return rows.map(([label, value]): [string, string] => [label[call.language], value])
}

/**
 * Needs the same complete terms as a subscription, read from the query, and changes nothing.
 */
async function conditions(call: SignedInCall) {
  const title = { PT: 'Ficha de informação normalizada', EN: 'Standard information document' }[call.language]
  return { file: await toPdf({ title, rows: rowsOf(call, requireTerms(call, call.query, 'productComponent')) }) }
}

/** A closed deposit keeps its movements, and with them its number. */
function freeNumber({ customer }: SignedInCall, { account }: Terms) {
  // With an account number starting 123456789, the first candidate is 12345678940001 and the next
  // 12345678940002.
  const numbered = (count: number) => `${account.number.slice(0, 9)}4${String(count).padStart(4, '0')}`
  let count = 1
  // Any movement list takes the number, even an empty one, because an empty array is truthy.
  while (customer.movements[numbered(count)]) count++
  return numbered(count)
}

/**
 * Expects terms that requireTerms has passed and returns the new deposit's number. The deposit
 * starts with a balance of 0, and any money reaches it through the ledger calls below.
 */
function open(call: SignedInCall, terms: Terms) {
  const { state, customer, language } = call
  const { account, product, component, amount, days, quote } = terms
  const name = component.name[language]
  const deposit: TermAccount = {
    number: freeNumber(call, terms),
    name,
    balance: 0,
    currency: CURRENCY,
    paydays: String(days),
    interestRate: String(quote.interestRate),
    constitutionDate: quote.initialDate,
    maturityDate: quote.transferDate,
    canReinforce: product.isFlexible,
    canMobilize: product.isFlexible,
    isSaving: product.isFlexible,
    branch: account.number.slice(0, 4),
    product: product.id,
    component: component.id,
    componentDescription: name,
  }
  if (quote.initialDate > today(state)) {
    // It stands empty until its first day.
    const order = { deposit: deposit.number, account: account.number, amount, date: quote.initialDate }
    // The amount is not debited now. The order keeps what is needed to move it later: deposit,
    // source account, amount and date.
    customer.reinforcements = [...(customer.reinforcements ?? []), order]
    // The empty list reserves the number, so another deposit opened before the first day gets a
    // different one.
    customer.movements[deposit.number] = []
  } else {
    debit(call, account, amount, { type: 'transfer', description: `Constituição de ${component.name.PT}` })
    credit(call, deposit, amount, {
      type: 'credit',
      description: 'Constituição do depósito',
      counterpart: account.name,
    })
  }
  customer.termAccounts.push(deposit)
  return deposit.number
}

function subscribe(call: SignedInCall) {
  const { customer, body, language } = call
  const terms = requireTerms(call, body, 'component')
  const interestAccount = requireAccount(customer.accounts, body, 'interestCurrentAccount')
  // A currency that differs from the source account's is an invalid field. A matching one that is
  // not the euro gets the explanatory refusal below. The account that receives the interest must
  // be in euros as well.
  if (body.currency !== terms.account.currency) throw invalidField('currency')
  if (terms.account.currency !== CURRENCY || interestAccount.currency !== CURRENCY) {
    throw new Refusal('notProcessed', {
      PT: 'Este depósito só aceita contas em euros.',
      EN: 'This deposit takes accounts in euros only.',
    })
  }
  // Funds are required at subscription even when the deposit starts on a later day.
  requireFunds(terms.account, terms.amount)

  // The reply carries the ids of product and component. The amounts and accounts stay in terms,
  // which carryOut reuses without reading the body again.
  const quote = { ...terms.quote, product: terms.product.id, component: terms.component.id }
  function carryOut() {
    const newTermAccount = open(call, terms)
    const title = { PT: 'Constituição de depósito a prazo', EN: 'Opening of a term deposit' }[language]
    const label = { PT: 'Conta a prazo', EN: 'Term account' }[language]
    const report = issueReceipt(call, title, [[label, newTermAccount], ...rowsOf(call, terms)])
    return { ...quote, newTermAccount, report }
  }
  return { quote, carryOut }
}

export const termDepositRoutes: Route[] = [
  { method: 'GET', path: PATH, answer: catalogue },
  { method: 'GET', path: `${PATH}/conditions`, answer: conditions },
  ...transaction('POST', PATH, subscribe),
]
