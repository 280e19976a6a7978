/*
 * Recognizes destination accounts, tells the client which fields a transfer needs, and takes
 * internal and national orders, single or recurring. An order is assembled from a part specific to
 * its type and a timing common to both, then quoted. The carryOut it returns either parks the
 * transfer for a second signature or hands it to clearing and issues a receipt. The table of types
 * ties each route to its own part and to the body fields that hold the end date and frequency.
 */
import { randomInt } from 'node:crypto'
import type { Expense, Money } from '../../src/api/records/money.ts'
import type {
  NationalTransferFields,
  TransferPeriodsReply,
  TransferResult,
  TransferTypeInfo,
} from '../../src/api/records/transfers.ts'
import { DAY, nextWorkday, now, today } from '../calendar.ts'
import { execute, findInBank, runsToday, type Transfer, totalOf } from '../clearing.ts'
import { cents, requireAccount, requireAmount, requireFunds } from '../ledger.ts'
import { invalidField, Refusal, requireText } from '../Refusal.ts'
import type { Route, SignedInCall, Text } from '../route.ts'
import { money } from './accounts.ts'
import { transaction } from './confirmation.ts'
import { issueReceipt } from './receipts.ts'

type Type = 'internal' | 'national'

/** Above this a company's transfer needs a second signature. */
const ONE_SIGNATURE_LIMIT = 5000
/** Above this a transfer to another bank is urgent, whatever the customer asks. */
const STANDARD_LIMIT = 100_000

/**
 * Captures the 21 digits after an optional PT50. Numbers beginning with 0099 do not match, so they
 * cannot be ordered as national transfers.
 */
const OTHER_BANK = /^(?:PT50)?(?!0099)(\d{21})$/i
/**
 * Two letters other than PT, two digits, then 11 to 30 letters or digits, which makes 15 to 34
 * characters in all.
 */
const ABROAD = /^(?!PT)[a-z]{2}\d\d[a-z\d]{11,30}$/i

/**
 * The order of the tests matters: an account found in this bank is internal, and only then are the
 * patterns for other banks tried. A number starting with 0099 that findInBank does not know
 * matches neither pattern and is refused.
 */
function identify({ state, customer, params: { destination = '' } }: SignedInCall): TransferTypeInfo {
  const ours = findInBank(state, destination)
  if (ours) {
    const { number, currency, books } = ours
    const isOwnAccount = books?.customer === customer
    return { type: 'internal', destinationAccount: number, isOwnAccount, accountType: 'current', currency }
  }
  const nib = OTHER_BANK.exec(destination)?.[1]
  if (nib) return { type: 'national', destinationAccount: `PT50${nib}`, isOwnAccount: false }
  if (ABROAD.test(destination)) return { type: 'international', destinationAccount: destination.toUpperCase() }
  throw invalidField('accountNumber')
}

const described = ({ language }: SignedInCall, texts: Record<string, Text>) =>
  Object.entries(texts).map(([id, text]) => ({ id, description: text[language] }))

/**
 * The keys are the codes an order must send as its frequency. The timing step looks them up here,
 * so a new entry is both offered and accepted.
 */
const frequencies: Record<string, Text> = {
  W: { PT: 'Semanal', EN: 'Weekly' },
  M: { PT: 'Mensal', EN: 'Monthly' },
  T: { PT: 'Trimestral', EN: 'Quarterly' },
  Y: { PT: 'Anual', EN: 'Yearly' },
}

function periods(call: SignedInCall): TransferPeriodsReply {
  requireAccount(call.customer.accounts, call.params, 'number')
  return { recurringTypes: described(call, frequencies) }
}

const purposes: Record<string, Text & { motives: Record<string, Text> }> = {
  PRIV: {
    PT: 'Particulares',
    EN: 'Private',
    motives: {
      FAMI: { PT: 'Apoio familiar', EN: 'Family support' },
      RENT: { PT: 'Renda', EN: 'Rent' },
      STDY: { PT: 'Educação', EN: 'Education' },
    },
  },
  TRAD: {
    PT: 'Comércio e serviços',
    EN: 'Trade and services',
    motives: { SUPP: { PT: 'Fornecedores', EN: 'Suppliers' }, SALA: { PT: 'Salários', EN: 'Salaries' } },
  },
}

/**
 * Describes in advance what nationalPart will demand. Category and motive are asked for only when
 * the transfer is not urgent and does not exceed the limit, so exactly 100000 still needs them.
 */
function nationalFields(call: SignedInCall): NationalTransferFields {
  const { customer, params, query } = call
  requireAccount(customer.accounts, params, 'number')
  const required = (...ids: string[]) => ids.map(id => ({ id, required: true }))
  const fields = [
    ...required('beneficiaryName', 'beneficiaryAddress'),
    ...['description', 'originEmail', 'destinationEmail'].map(id => ({ id, required: false })),
  ]
  // In a query the flag is text, so only the word 'true' counts as urgent.
  if (requireAmount(query) > STANDARD_LIMIT || query.isUrgent === 'true') return { fields }
  return {
    fields: [...required('showCategory', 'showMotive'), ...fields],
    categories: Object.entries(purposes).map(([id, purpose]) => ({
      id,
      description: purpose[call.language],
      motives: described(call, purpose.motives),
    })),
  }
}

/** A commission, and the stamp duty on it. */
const charges = ({ language }: SignedInCall, commission: number, currency: string): Expense[] => [
  {
    description: { PT: 'Comissão de transferência', EN: 'Transfer fee' }[language],
    amount: cents(commission),
    currency,
  },
  { description: { PT: 'Imposto do selo', EN: 'Stamp duty' }[language], amount: cents(commission * 0.04), currency },
]

/**
 * Makes optional text of any unexpected type empty, so it can be stored or used as a lookup key
 * without a further check.
 */
const textOf = (value: unknown) => (typeof value === 'string' ? value : '')

function internalPart(call: SignedInCall, { currency }: Money) {
  const { state, customer, params, body } = call
  const destination = findInBank(state, requireText(body, 'destinationAccount'))
  if (!destination) throw invalidField('destinationAccount')
  if (destination.number === params.number) {
    throw new Refusal('notProcessed', {
      PT: 'A conta de destino tem de ser diferente da conta de origem.',
      EN: 'The destination must differ from the source account.',
    })
  }
  // Moving money between the customer's own accounts is free. To another holder it costs 0.50 plus
  // 4% stamp duty, which is 0.02.
  return {
    kind: 'internal',
    destinationAccount: destination.number,
    destinationAccountOwner: destination.holder,
    description: textOf(body.originDescription),
    destinationDescription: textOf(body.destinationDescription),
    expenses: destination.books?.customer === customer ? [] : charges(call, 0.5, currency),
  } satisfies Partial<Transfer>
}

function nationalPart(call: SignedInCall, { amount, currency }: Money) {
  const { body } = call
  requireText(body, 'beneficiaryAddress')
  // Above the limit the order is refused unless it is marked urgent. It is not switched to urgent
  // silently, since that would add to the fee.
  if (!body.isUrgent && amount > STANDARD_LIMIT) throw invalidField('isUrgent')
  // The motive must belong to the chosen category: RENT passes under PRIV but not under TRAD. An
  // unknown category is reported as a bad motive as well.
  if (!body.isUrgent && !purposes[textOf(body.category)]?.motives?.[textOf(body.motive)]) throw invalidField('motive')
  // The fee is 0.2% of the amount, at least 1 and at most 25, plus 15 if urgent. An amount of 200
  // pays 1, 3000 pays 6, and 20000 pays 25, or 40 when urgent. The surcharge is added after the
  // cap.
  const commission = Math.min(Math.max(1, amount * 0.002), 25) + (body.isUrgent ? 15 : 0)
  return {
    kind: body.isUrgent ? 'SPTR' : 'national',
    destinationAccount: requireText(body, 'destinationAccount', OTHER_BANK),
    destinationAccountOwner: requireText(body, 'beneficiaryName'),
    description: textOf(body.description),
    expenses: charges(call, commission, currency),
  } satisfies Partial<Transfer>
}

/**
 * The two request bodies name the end date and the frequency differently, so timing reads them
 * through this table and reports errors under the name the client used.
 */
const types = {
  internal: { part: internalPart, end: 'endDate', frequency: 'recurringFrequency' },
  national: { part: nationalPart, end: 'dueDate', frequency: 'transferFrequency' },
}

/** An order for now runs on any day. One for later runs on a working day. */
function timing({ state, body, language }: SignedInCall, type: Type, isRecurring: boolean) {
  // The mere presence of transferDate makes a single order dated, so an empty value is checked as
  // a date instead of being taken as today.
  const isDated = isRecurring || 'transferDate' in body
  const asked = isDated ? requireText(body, 'transferDate', DAY) : today(state)
  if (asked < today(state)) {
    throw new Refusal('notProcessed', { PT: 'A data de início já passou.', EN: 'The start date has passed.' })
  }
  // An explicit date is moved to a working day even when it is today. An order without a date
  // keeps today.
  const startDate = isDated ? nextWorkday(asked) : asked
  const dates = { startDate, nextTransferDate: startDate, isRecurringTransfer: isRecurring, endDate: '' }
  // D marks an order without a date, F a date kept as asked, and S one that was moved, as for a
  // Saturday.
  const executionDateStatus: TransferResult['executionDateStatus'] = !isDated ? 'D' : startDate === asked ? 'F' : 'S'
  if (!isRecurring) return { dates, executionDateStatus }

  const { end, frequency } = types[type]
  const endDate = requireText(body, end, DAY)
  const recurringFrequencyDescription = frequencies[textOf(body[frequency])]?.[language]
  // The end is compared with the moved start. A series asked to start and end on the same Saturday
  // is therefore refused.
  if (endDate < startDate) throw invalidField(end)
  if (!recurringFrequencyDescription) throw invalidField(frequency)
  return { dates: { ...dates, endDate, recurringFrequencyDescription }, executionDateStatus }
}

/**
 * Also serves cancellations, with their own title. Rows without a value are left out, so a single
 * transfer shows no frequency.
 */
export function receiptOf(call: SignedInCall, transfer: Transfer, title: Text) {
  const { language } = call
  const rows: [Text, string | undefined][] = [
    [{ PT: 'Número da transferência', EN: 'Transfer number' }, transfer.transferNumber],
    [{ PT: 'Conta de origem', EN: 'Source account' }, transfer.originAccount],
    [{ PT: 'Conta de destino', EN: 'Destination account' }, transfer.destinationAccount],
    [{ PT: 'Beneficiário', EN: 'Beneficiary' }, transfer.destinationAccountOwner],
    [{ PT: 'Montante', EN: 'Amount' }, money(call, transfer.amount, transfer.currency)],
    [{ PT: 'Despesas', EN: 'Charges' }, money(call, totalOf(transfer.expenses), transfer.currency)],
    [{ PT: 'Data de execução', EN: 'Execution date' }, transfer.startDate],
    [{ PT: 'Periodicidade', EN: 'Frequency' }, transfer.recurringFrequencyDescription],
  ]
  return issueReceipt(
    call,
    title[language],
    rows.flatMap(([label, value]) => (value ? [[label[language], value]] : [])),
  )
}

/**
 * Returns the handler for one route. The checks and the quote come first and leave the customer
 * unchanged; changes are made in carryOut, which works on the transfer built here.
 */
const order = (type: Type, isRecurring: boolean) => (call: SignedInCall) => {
  const { state, customer, params, body } = call
  const account = requireAccount(customer.accounts, params, 'number')
  if (body.currency !== account.currency) throw invalidField('currency')
  const sum = { amount: requireAmount(body), currency: account.currency }
  const { dates, executionDateStatus } = timing(call, type, isRecurring)
  // The upper bound is exclusive, so the number has nine digits.
  const transferNumber = String(randomInt(1e8, 1e9))
  const part = types[type].part(call, sum)
  // The type's part is spread last and supplies the kind, destination and expenses.
  const transfer: Transfer = { transferNumber, originAccount: account.number, ...sum, ...dates, ...part }
  const total = totalOf(transfer.expenses)
  // The balance must cover the charges too, but only for a transfer that runs today. A later one
  // is accepted without this check.
  if (runsToday(state, transfer)) requireFunds(account, sum.amount + total)

  // An internal quote lists its expenses one by one, while a national quote gives them as a single
  // sum.
  const quote = {
    debitDate: dates.startDate,
    executionDateStatus,
    firstHolderName: transfer.destinationAccountOwner,
    expenses: type === 'internal' ? transfer.expenses : { amount: total, currency: sum.currency },
  }

  function carryOut(): TransferResult {
    // Exactly 5000 still goes through with one signature. Above that nothing is executed and no
    // receipt is issued; the transfer waits in the customer's pending list with the time and the
    // user who ordered it.
    if (customer.contract === 'corporate' && sum.amount > ONE_SIGNATURE_LIMIT) {
      const insertionDate = new Date(now(state)).toISOString()
      customer.pendingTransfers.push({ ...transfer, insertionDate, userCode: customer.username })
      return { ...quote, transferNumber, pending: { type: 'client' } }
    }
    execute(call, transfer)
    const title = { PT: 'Comprovativo de transferência', EN: 'Transfer receipt' }
    return { ...quote, transferNumber, report: receiptOf(call, transfer, title) }
  }
  return { quote, carryOut }
}

export const transferRoutes: Route[] = [
  { method: 'GET', path: 'transfers/:destination/type', answer: identify },
  { method: 'GET', path: 'transfers/:number/national/validate', answer: nationalFields },
  ...(['internal', 'national'] as const).flatMap((type): Route[] => [
    { method: 'GET', path: `transfers/:number/${type}`, answer: periods },
    ...transaction('POST', `transfers/:number/${type}`, order(type, false)),
    ...transaction('POST', `transfers/:number/${type}/recurring`, order(type, true)),
  ]),
]
