import type { CardMovement } from '../src/api/records/cards.ts'
import type { RechargeSchedule } from '../src/api/records/recharges.ts'
import { addDays, addMonths, dayOf } from './calendar.ts'
import { cents, sum } from './ledger.ts'

type Plastic = {
  number: string
  name: string
  /** Names its picture in pictures/cards. */
  component: string
  holderName: string
  primaryAccountNumber: string
  expiryDate: string
  /** The current account that it belongs to. */
  accountNumber: string
  currency: string
  state: 'inactive' | 'active' | 'blocked' | 'cancelled'
  /** Newest first. A debit card has none of its own: what it pays shows on its account. */
  movements: CardMovement[]
}

type DebitCard = Plastic & { type: 'debit'; currentLimit: number }

export type CreditCard = Plastic & {
  type: 'credit'
  creditAccountCardNumber: string
  limit: number
  minimumLimit: number
  maximumLimit: number
  interestRate: number
  paymentOption: number
  paymentOptions: number[]
}

type Schedule = Pick<
  RechargeSchedule,
  'operationNumber' | 'originAccount' | 'amount' | 'description' | 'recurringFrequency' | 'startDate' | 'endDate'
>

export type PrepaidCard = Plastic & { type: 'prePaid'; schedules: Schedule[] }

export type Card = DebitCard | CreditCard | PrepaidCard

/** What a prepaid card holds. Of a credit card, minus what is owed. */
export const balanceOf = (card: Card) => sum(card.movements)

type Wording = Pick<CardMovement, 'transactionDescriptive' | 'location' | 'transactionDescription' | 'description'>

/** Puts a movement at the head of a card's list. Its balance follows from them. */
export function enterOnCard(card: Card, date: string, amount: number, wording: Wording) {
  const id = `${card.number}-${card.movements.length + 1}`
  const movement = { ...wording, id, date, amount, currency: card.currency }
  card.movements.unshift(movement)
  return movement
}

type Purchase = [everyDays: number, shop: string, town: string, from: number, upTo: number]

/** A year of purchases. On the first of each month the card is brought back to the balance `restored`. */
function withHistory<Own extends Card>(card: Own, purchases: Purchase[], restored: number) {
  const transactionDescriptive = card.type === 'credit' ? 'Pagamento' : 'Carregamento'
  for (let back = 365; back > 0; back--) {
    const date = addDays(dayOf(Date.now()), -back)
    const missing = cents(restored - balanceOf(card))
    if (missing > 0 && (back === 365 || date.endsWith('-01'))) {
      enterOnCard(card, date, missing, { transactionDescriptive, location: 'Débito em conta' })
    }
    const count = Date.parse(date) / 86_400_000
    for (const [, shop, town, from, upTo] of purchases.filter(([every]) => count % every === 0)) {
      enterOnCard(card, date, -cents(from + (upTo - from) * Math.abs(Math.sin(count * from))), {
        transactionDescriptive: 'Compra',
        transactionDescription: town,
        location: shop,
        description: `Compra com o cartão terminado em ${card.primaryAccountNumber.slice(-4)}`,
      })
    }
  }
  return card
}

type Holder = Pick<Plastic, 'holderName' | 'accountNumber'>

export const plastic = (
  holder: Holder,
  number: string,
  name: string,
  component: string,
  lastDigits: string,
): Plastic => ({
  ...holder,
  number,
  name,
  component,
  primaryAccountNumber: `4000********${lastDigits}`,
  expiryDate: addDays(addMonths(`${dayOf(Date.now()).slice(0, 8)}01`, 20 + (Number(lastDigits) % 24)), -1),
  currency: 'EUR',
  state: 'active',
  movements: [],
})

const creditTerms = { type: 'credit' as const, paymentOption: 100, paymentOptions: [10, 25, 50, 100] }

export function privateCards(): Card[] {
  const ana = { holderName: 'ANA RIBEIRO', accountNumber: '00412870510001' }
  const family = { ...ana, accountNumber: '00412870510002' }
  const nextMonth = addMonths(`${dayOf(Date.now()).slice(0, 8)}15`, 1)
  const holidays = {
    operationNumber: '520481973',
    originAccount: family.accountNumber,
    amount: 75,
    description: 'Férias',
    recurringFrequency: 'monthly',
    startDate: nextMonth,
    endDate: addMonths(nextMonth, 6),
  }
  return [
    {
      ...plastic(ana, '4100101', 'Débito Clássico', 'DEB_CLASSIC', '4821'),
      type: 'debit',
      currentLimit: 400,
    },
    {
      ...plastic(family, '4100102', 'Débito Família', 'DEB_FAMILY', '7350'),
      type: 'debit',
      currentLimit: 200,
      state: 'inactive',
    },
    withHistory(
      {
        ...plastic(ana, '4100201', 'Crédito Ouro', 'CRED_GOLD', '9016'),
        ...creditTerms,
        creditAccountCardNumber: '00412870560001',
        limit: 2500,
        minimumLimit: 500,
        maximumLimit: 5000,
        interestRate: 14.9,
      },
      [
        [9, 'Livraria do Chiado', 'Lisboa', 12, 48],
        [23, 'Restaurante Maresia', 'Cascais', 38, 96],
        [61, 'Asas do Sul', 'Online', 90, 310],
      ],
      0,
    ),
    withHistory(
      { ...plastic(ana, '4100301', 'Pré-pago Viagem', 'PRE_TRAVEL', '2274'), type: 'prePaid', schedules: [holidays] },
      [
        [7, 'Café do Cais', 'Lisboa', 3, 9],
        [12, 'Comboios do Litoral', 'Porto', 14, 32],
      ],
      250,
    ),
  ]
}

export function corporateCards(): Card[] {
  const company = { holderName: 'MOINHO NOVO LDA', accountNumber: '00739104410001' }
  return [
    {
      ...plastic(company, '7300101', 'Débito Empresa', 'DEB_CLASSIC', '1188'),
      type: 'debit',
      currentLimit: 7500,
    },
    withHistory(
      {
        ...plastic(company, '7300201', 'Crédito Negócios', 'CRED_BUSINESS', '6402'),
        ...creditTerms,
        creditAccountCardNumber: '00739104460001',
        limit: 15_000,
        minimumLimit: 2500,
        maximumLimit: 40_000,
        interestRate: 11.5,
      },
      [
        [5, 'Posto do Porto de Leixões', 'Matosinhos', 60, 140],
        [14, 'Hotel da Ria', 'Vigo', 180, 620],
      ],
      0,
    ),
  ]
}
