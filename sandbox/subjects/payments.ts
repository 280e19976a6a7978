/*
 * Lets a customer look up payees and pay services, phone charges, phone accounts and taxes. Each
 * order comes in two halves: a preparing function checks the body, the payee and the account,
 * throwing if something is wrong, and returns a second function that debits the account and issues
 * the receipt. `transaction` is given the first half, and no money moves before the second runs.
 * Most orders end in `payment`; `transferTax` has its own second half, because it adds a charge
 * and may be meant for a later day.
 */
import { randomInt } from 'node:crypto'
import type { PaymentEntitiesReply, PaymentResult, PaymentValue } from '../../src/api/records/payments.ts'
import { DAY, today } from '../calendar.ts'
import { inEnglish } from '../english.ts'
import { debit, type Entry, requireAccount, requireAmount, requireFunds } from '../ledger.ts'
import { emblem } from '../pictures/emblem.ts'
import { invalidField, Refusal, requireText } from '../Refusal.ts'
import type { Fields, Route, SignedInCall, Text } from '../route.ts'
import { transaction } from './confirmation.ts'
import { type Payee, paymentCategories, phoneAccounts, phoneCharges, services, stateAccounts } from './payees.ts'
import { issueReceipt } from './receipts.ts'

/**
 * Comes on top of the amount and is debited as an entry of its own: a transfer of 100 needs 100.52
 * in the account.
 */
const TAX_TRANSFER_CHARGE = 0.52
const taxes: Entry['category'] = [4, 23]

/**
 * The keys matter: `words[kind]` gives the title of a receipt and `words[name]` the label of a
 * row, so a new kind or row needs its entry here.
 */
const words = {
  services: { PT: 'Pagamento de serviços', EN: 'Service payment' },
  'phone-charges': { PT: 'Recarga telefónica', EN: 'Phone charge' },
  'charge-phone-account': { PT: 'Pagamento de conta telefónica', EN: 'Phone account payment' },
  taxes: { PT: 'Pagamento de impostos', EN: 'Taxes payment' },
  account: { PT: 'Conta', EN: 'Account' },
  payee: { PT: 'Entidade', EN: 'Entity' },
  reference: { PT: 'Referência de pagamento', EN: 'Payment reference' },
  amount: { PT: 'Montante', EN: 'Amount' },
  day: { PT: 'Data da transferência', EN: 'Transfer date' },
  keepReceipt: { PT: 'Guarde o comprovativo: é a prova do pagamento.', EN: 'Keep the receipt: it proves the payment.' },
  outsideRules: { PT: 'A entidade não aceita este montante.', EN: 'The entity does not accept this amount.' },
  otherCurrency: { PT: 'Só é possível pagar de uma conta em euros.', EN: 'Only an account in euros can pay.' },
} satisfies Record<string, Text>

type Kind = 'services' | 'phone-charges' | 'charge-phone-account'

/**
 * `randomInt` leaves out its upper bound, so six digits means 100000 to 999999, never a number
 * with a leading zero.
 */
const numberOf = (digits: number) => String(randomInt(10 ** (digits - 1), 10 ** digits))

/**
 * `fields` is passed apart from the call because payments name the account in the body, but tax
 * transfers name it in the path.
 */
function requirePayer({ state, customer }: SignedInCall, fields: Fields, amount: number) {
  const account = requireAccount(customer.accounts, fields, 'account')
  if (account.currency !== state.configuration.startup.currency) throw new Refusal('notProcessed', words.otherCurrency)
  requireFunds(account, amount)
  return account
}

/**
 * The amount stays a number until `receipt` formats it; the others are printed as they are.
 */
type Particulars = Partial<Record<'account' | 'payee' | 'reference' | 'day', string>> & { amount: number }

/**
 * Rows come in the fixed order of the list below, whatever the order of the argument, and those
 * without a value are left out.
 */
function receipt(call: SignedInCall, title: Text, { amount, ...particulars }: Particulars) {
  const { language, state } = call
  const style = { style: 'currency', currency: state.configuration.startup.currency } as const
  // Formatted before the rows are picked: as text, the amount passes the test for a value even if
  // it were zero.
  const all = { ...particulars, amount: amount.toLocaleString(language === 'PT' ? 'pt-PT' : 'en-GB', style) }
  const rows = (['account', 'payee', 'reference', 'day', 'amount'] as const).flatMap((name): [string, string][] =>
    all[name] ? [[words[name][language], all[name]]] : [],
  )
  return issueReceipt(call, title[language], rows)
}

/** Checks the account and its money now, and gives the payment itself. */
function payment(
  call: SignedInCall,
  kind: Kind | 'taxes',
  payee: Pick<Payee, 'name' | 'category'>,
  reference?: string,
) {
  // These two run while the order is prepared, so a wrong amount or account is refused before
  // there is anything to confirm. The returned function reuses their results.
  const amount = requireAmount(call.body)
  const account = requirePayer(call, call.body, amount)
  return (): PaymentResult => {
    const { name, category } = payee
    debit(call, account, amount, { type: 'payment', description: `Pagamento ${name}`, counterpart: name, category })
    return {
      paymentId: numberOf(8),
      automaticNumber: numberOf(6),
      paymentDate: today(call.state),
      clientMessages: [words.keepReceipt[call.language]],
      report: receipt(call, words[kind], {
        account: account.number,
        payee: name,
        reference,
        amount,
      }),
    }
  }
}

/**
 * One matching rule is enough, and no rules means no limit beyond `requireAmount`. With 10, 15 and
 * the interval 5 to 100, an amount of 12 passes by the interval; with just 7.5, 12.5 and 20, an
 * amount of 10 is refused.
 */
function requireAllowed(body: Fields, rules: PaymentValue[] = []) {
  const amount = requireAmount(body)
  const allows = (rule: PaymentValue) =>
    rule.type === 'FIXED' ? rule.value === amount : rule.minValue <= amount && amount <= rule.maxValue
  if (rules.length > 0 && !rules.some(allows)) throw new Refusal('notProcessed', words.outsideRules)
}

/**
 * Takes the path's parameters or an order's body, since both name the payee as `entity`. A missing
 * id matches none and is refused like an unknown one.
 */
function requirePayee(payees: Payee[], { entity }: Fields) {
  const payee = payees.find(({ id }) => id === entity)
  if (!payee) throw invalidField('entity')
  return payee
}

/**
 * A payee without products is refused in the same way as a code it doesn't have.
 */
function requireProduct({ products }: Payee, { product }: Fields) {
  const found = products?.find(({ code }) => code === product)
  if (!found) throw invalidField('product')
  return found
}

/**
 * The anchors make the whole value count: 1 to 15 digits here, up to 20 for the state, with no
 * spaces or letters between them.
 */
const requireReference = (body: Fields) => requireText(body, 'reference', /^\d{1,15}$/)
const requireStateReference = (body: Fields) => requireText(body, 'reference', /^\d{1,20}$/)

/**
 * Shared by the three kinds of payee, which differ in path and list alone.
 */
const entityList = (kind: Kind, payees: Payee[]): Route => ({
  method: 'GET',
  path: `payments/${kind}/entities`,
  answer({ query }: SignedInCall): PaymentEntitiesReply {
    // It comes back in the language in which it was listed.
    const category = paymentCategories.find(({ name }) => [name, inEnglish(name)].includes(query.category))
    // Without a category in the query all payees are listed. With one that matches nothing,
    // `category` is undefined and equals no acronym, so the list is empty rather than complete.
    const entities = payees
      .filter(({ acronym }) => !query.category || acronym === category?.acronym)
      .map(({ id, name, acronym, picture, products }) => ({
        ...{ id, name, acronym, type: 'E' },
        image: picture && emblem(...picture),
        serviceType: products && 'PRODUCTS',
      }))
    // Sent beside the list for payees without a picture, whose `image` is undefined.
    return { entities, defaultImage: emblem('diamond', '#8a94a3') }
  },
})

/**
 * The two phone kinds share their checks: first the payee, then its amount rules, then the account
 * in `payment`.
 */
const phoneRoutes = (kind: Exclude<Kind, 'services'>, payees: Payee[]): Route[] => [
  entityList(kind, payees),
  {
    method: 'GET',
    path: `payments/${kind}/entities/:entity/values`,
    answer: ({ params }: SignedInCall) => ({ values: requirePayee(payees, params).values }),
  },
  ...transaction('POST', `payments/${kind}`, call => {
    const payee = requirePayee(payees, call.body)
    requireAllowed(call.body, payee.values)
    // A phone charge has no reference, so that row is missing from its receipt; an account payment
    // must give one.
    return payment(call, kind, payee, kind === 'phone-charges' ? undefined : requireReference(call.body))
  }),
]

/** Any number of five digits is an entity, also one that the bank doesn't list. */
function payService(call: SignedInCall) {
  const { body } = call
  const id = requireText(body, 'entity', /^\d{5}$/)
  // Entity 12345, not being listed, is paid as "Entidade 12345". It has no products, so the check
  // below is skipped for it.
  const payee = services.find(listed => listed.id === id) ?? { id, name: `Entidade ${id}`, acronym: '' }
  // The rules belong to the chosen product, so an entity that sells products must have one named
  // in the body.
  if (payee.products) requireAllowed(body, requireProduct(payee, body).values)
  return payment(call, 'services', payee, requireReference(body))
}

/** One for a later day is only receipted: this bank has no night run. */
function transferTax(call: SignedInCall) {
  const { state, params, body } = call
  const amount = requireAmount(body)
  const reference = requireStateReference(body)
  const day = requireText(body, 'transferDate', DAY)
  // Days are compared as text, which follows the calendar as long as both are written year first.
  // Today itself is accepted.
  if (day < today(state)) throw invalidField('transferDate')
  const payee = stateAccounts.find(({ account }) => account === body.destinationAccount)?.name
  if (!payee) throw invalidField('destinationAccount')
  // The charge is included in the check, even for a later day, when nothing will be debited on
  // confirmation.
  const account = requirePayer(call, params, amount + TAX_TRANSFER_CHARGE)

  function carryOut(): PaymentResult {
    // Compared again with the present day: midnight may pass before the confirmation, and a day
    // that was ahead may have come.
    if (day <= today(state)) {
      // The balance may have changed since the preparation. Checking the whole sum before the
      // first debit keeps the transfer from going through without money for its charge.
      requireFunds(account, amount + TAX_TRANSFER_CHARGE)
      const description = String(body.description || 'Pagamento ao Estado')
      debit(call, account, amount, { type: 'transfer', description, counterpart: payee, category: taxes })
      debit(call, account, TAX_TRANSFER_CHARGE, { type: 'pricing', description: 'Comissão de transferência' })
    }
    const particulars = { account: account.number, payee, reference, day, amount }
    return { transferNumber: numberOf(9), report: receipt(call, words.taxes, particulars) }
  }
  // The other preparations return just their function; this one adds the charge as a quote beside
  // it.
  return { quote: { expenses: { amount: TAX_TRANSFER_CHARGE, currency: account.currency } }, carryOut }
}

/**
 * The product list leaves out `values`, which have a route of their own, and is empty for an
 * entity without products. Asking for the values of a product that isn't there is refused instead.
 */
export const paymentRoutes: Route[] = [
  { method: 'GET', path: 'payments/categories', answer: () => ({ categories: paymentCategories }) },
  entityList('services', services),
  {
    method: 'GET',
    path: 'payments/services/entities/:entity/products',
    answer: ({ params }: SignedInCall) => ({
      products: (requirePayee(services, params).products ?? []).map(({ values, ...product }) => product),
    }),
  },
  {
    method: 'GET',
    path: 'payments/services/entities/:entity/products/:product/values',
    answer: ({ params }: SignedInCall) => ({ values: requireProduct(requirePayee(services, params), params).values }),
  },
  ...transaction('POST', 'payments/services', payService),
  ...phoneRoutes('phone-charges', phoneCharges),
  ...phoneRoutes('charge-phone-account', phoneAccounts),
  ...transaction('POST', 'payments/taxes', call =>
    payment(call, 'taxes', { name: 'Estado', category: taxes }, requireStateReference(call.body)),
  ),
  { method: 'GET', path: 'transfers/taxes', answer: () => ({ accounts: stateAccounts }) },
  ...transaction('POST', 'transfers/:account/taxes', transferTax),
]
