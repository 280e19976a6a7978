/*
 * Offers new cards to a customer and takes the requests for them. The catalogue lists the offers
 * of the customer's contract; a request names one of them by the product and component ids that
 * the catalogue gave out. Each request checks its body first and returns a function that creates
 * the card, so a refused body changes nothing. The created card joins `customer.cards`, the list
 * that the other card routes read.
 */
import { randomInt } from 'node:crypto'
import type { CardProductComponent, CardProductsReply } from '../../src/api/records/cardRequests.ts'
import type { CardType } from '../../src/api/records/cards.ts'
import type { Contract } from '../../src/api/records/login.ts'
import { branches } from '../branches.ts'
import { requireAccount, requireAmount } from '../ledger.ts'
import { invalidField, requireText } from '../Refusal.ts'
import type { Route, SignedInCall, Text } from '../route.ts'
import { type Card, plastic } from '../wallets.ts'
import { cardRow, productImages } from './cards.ts'
import { transaction } from './confirmation.ts'
import { issueReceipt } from './receipts.ts'

/**
 * The type serves to group and to check offers here; `catalogue` takes it off before a component
 * is sent.
 */
type Offer = CardProductComponent & { type: CardType }

/**
 * Both the limit told to the client and the pattern that checks the holder's name use this, so the
 * two cannot drift apart.
 */
const NAME_LENGTH = 24
const paymentOptions = [10, 25, 50, 100]

/**
 * The terms are spread last and override the defaults: the family card turns `contactlessEmission`
 * off that way. The picture goes by the offer's id unless another is named.
 */
const offer = (type: CardType, id: string, description: string, terms: Partial<Offer>, imageId = id): Offer => ({
  ...{ type, id, description, imageId, currency: 'EUR', cardNameCharacterLimit: NAME_LENGTH },
  firstAnnuityFree: true,
  ...(type === 'credit' ? { paymentOptions } : { nextAnnuitiesFree: false, contactlessEmission: true }),
  ...terms,
})

const offers: Record<Contract, Offer[]> = {
  private: [
    offer('debit', 'DEB_CLASSIC', 'Débito Clássico', {}),
    offer('debit', 'DEB_FAMILY', 'Débito Família', { nextAnnuitiesFree: true, contactlessEmission: false }, 'default'),
    offer('credit', 'CRED_GOLD', 'Crédito Ouro', { monthlyAccountLimit: 2500, minLimit: 500, maxLimit: 5000 }),
    offer('prePaid', 'PRE_TRAVEL', 'Pré-pago Viagem', { nextAnnuitiesFree: true }),
  ],
  corporate: [
    offer('debit', 'DEB_CLASSIC', 'Débito Empresa', {}),
    offer('credit', 'CRED_BUSINESS', 'Crédito Negócios', {
      monthlyAccountLimit: 20_000,
      minLimit: 2500,
      maxLimit: 40_000,
    }),
  ],
}

const introductions: Record<CardType, { title: Text; description: Text }> = {
  debit: {
    title: { PT: 'Cartões de débito', EN: 'Debit cards' },
    description: {
      PT: 'Para as compras e os levantamentos do dia a dia, diretamente da sua conta.',
      EN: 'For everyday purchases and withdrawals, straight from your account.',
    },
  },
  credit: {
    title: { PT: 'Cartões de crédito', EN: 'Credit cards' },
    description: {
      PT: 'Compre agora e escolha quanto paga em cada mês.',
      EN: 'Buy now, and choose how much you pay each month.',
    },
  },
  prePaid: {
    title: { PT: 'Cartões pré-pagos', EN: 'Prepaid cards' },
    description: {
      PT: 'Gaste só o que carregar, em casa ou em viagem.',
      EN: 'Spend only what you load, at home or abroad.',
    },
  },
}

/**
 * Used both to send the product id and to check it when it comes back, so `prePaid` travels as
 * `PREPAID` in both directions.
 */
const productOf = (type: CardType) => type.toUpperCase()

/**
 * The number is made text because `creditTerms` compares it strictly with `body.entity`.
 */
const entityOf = ({ customer }: SignedInCall) => ({
  number: String(customer.details.fiscalIdentification?.number),
  name: customer.name,
})

async function catalogue(call: SignedInCall) {
  const { customer, language, params } = call
  // The account only has to be one of the customer's; the reply does not depend on which.
  requireAccount(customer.accounts, params, 'account')
  const own = offers[customer.contract]
  const images = await productImages(own.map(({ imageId }) => imageId))
  const reply: CardProductsReply = { branches, entities: [entityOf(call)], images, paymentOptions }

  // Only types with an offer get an entry, so a corporate reply has no `prePaid` key.
  for (const type of new Set(own.map(({ type }) => type))) {
    const components = own.filter(one => one.type === type).map(({ type: _, ...component }) => component)
    reply[type] = {
      title: introductions[type].title[language],
      description: introductions[type].description[language],
      infoUrl: 'https://example.com/cards',
      products: [{ id: productOf(type), components }],
    }
  }
  return reply
}

/**
 * Both limits are inclusive: the gold card takes 500 and 5000 but refuses 499. The terms are
 * returned in the shape that the new card stores.
 */
function creditTerms(call: SignedInCall, { minLimit = 0, maxLimit = 0 }: Offer) {
  const { body } = call
  const limit = requireAmount(body, 'limit')
  if (limit < minLimit || limit > maxLimit) throw invalidField('limit')
  // The option must be a number, so 25 is found and the text `25` is refused. Testing the result
  // for falsiness works as long as 0 is not an option.
  const paymentOption = paymentOptions.find(option => option === body.paymentOption)
  if (!paymentOption) throw invalidField('paymentOption')
  if (body.entity !== entityOf(call).number) throw invalidField('entity')
  return { limit, minimumLimit: minLimit, maximumLimit: maxLimit, interestRate: 14.9, paymentOption, paymentOptions }
}

/** The new card is among the customer's at once, waiting to be activated. */
const request = (flow: 'debit' | 'credit') =>
  transaction('POST', `cards/${flow}/request`, call => {
    const { customer, body, language } = call
    const chosen = offers[customer.contract].find(
      ({ id, type }) => id === body.component && productOf(type) === body.product,
    )
    // The credit route takes credit offers only, while the debit route takes debit and prepaid
    // ones.
    if (!chosen || (chosen.type === 'credit') !== (flow === 'credit')) throw invalidField('component')
    const accountNumber = requireAccount(customer.accounts, body, 'account').number
    // The length is checked on the name as sent, from 1 to 24 characters, before it is put in
    // capitals.
    const holderName = requireText(body, 'holderName', new RegExp(`^.{1,${NAME_LENGTH}}$`)).toUpperCase()
    const branch = branches.find(({ code }) => code === body.branch)
    if (!branch) throw invalidField('branch')
    const credit = flow === 'credit' ? creditTerms(call, chosen) : undefined

    return () => {
      // One above the customer's highest number, or 1 for a customer without cards. It is worked
      // out on carrying out, so that two requests pending together do not get the same number. A
      // card number that is not numeric would turn the result into `NaN`.
      const number = String(Math.max(0, ...customer.cards.map(card => Number(card.number))) + 1)
      // The upper bound is exclusive, so this gives 1000 to 9999, four digits each time.
      const lastDigits = String(randomInt(1000, 10_000))
      const blank = plastic({ holderName, accountNumber }, number, chosen.description, chosen.id, lastDigits)
      // A credit card gets an account number of its own: account `00412655310001` and card number
      // `1008` give `004126553`, `6` and `1008`, hence `00412655361008`. Other cards use the
      // paying account itself.
      const cardAccount = credit ? `${accountNumber.slice(0, 9)}6${number.slice(-4)}` : accountNumber
      const card: Card = credit
        ? { ...blank, ...credit, type: 'credit', creditAccountCardNumber: cardAccount }
        : {
            ...blank,
            ...(chosen.type === 'debit' ? { type: 'debit', currentLimit: 200 } : { type: 'prePaid', schedules: [] }),
          }
      // A copy is stored, so later changes to `card` would not reach the customer's list. The
      // receipt below can still use `card`, as it reads just the name and the primary account
      // number.
      customer.cards.push({ ...card, state: 'inactive' })

      const [title, delivery] =
        language === 'PT' ? ['Pedido de cartão', 'Local de entrega'] : ['Card request', 'Place of delivery']
      const report = issueReceipt(call, title, [cardRow(call, card), [delivery, branch.name]])
      return { cardAccount, temporaryCardNumber: number, report }
    }
  })

export const cardRequestRoutes: Route[] = [
  { method: 'GET', path: 'cards/products/:account', answer: catalogue },
  ...request('debit'),
  ...request('credit'),
]
