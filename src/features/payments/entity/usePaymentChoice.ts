import { useState } from 'react'
import type { Numeric } from '@/api/records/money'
import { getAccountsOfType } from '@/features/accounts/selectors'
import { useOpeningAccount } from '@/features/accounts/useOpeningAccount'
import type { SavedPayment } from '@/features/frequentOperations/types'
import { useAppSelector } from '@/reducers/hooks'
import { isSameAccount, withoutBlanks } from '@/utils/formatters'
import { getPayees, toPayee } from '../selectors'
import type { EntityKind } from '../types'
import { useProducts } from './useProducts'

const takesReference = { service: true, phonePayment: false, phoneAccount: true }

/** A typed number that several lists hold is of the kind that comes first here. */
const kindsOfTyped = ['phonePayment', 'service', 'phoneAccount'] as const

/** Only what the customer or a saved payment has said. All else follows from it, whenever the bank's lists arrive. */
type Choice = {
  accountNumber?: string
  /** Without a kind when only its number was typed. */
  payee: { id: string; kind?: EntityKind }
  productCode?: string
  reference: string
  amount?: Numeric
  reusing: boolean
  /** The saved payment that the payee comes from. */
  source?: SavedPayment
  /** Why the last payee was taken back. */
  failure?: string
}

function restore(source: SavedPayment): Choice {
  const { paymentType, fields } = source
  const { account, entity = '', product, reference = '', amount } = fields
  return {
    accountNumber: account,
    payee: { id: entity, kind: paymentType === 'taxes' ? undefined : paymentType },
    productCode: product || undefined,
    reference: withoutBlanks(reference),
    amount,
    reusing: true,
    source,
  }
}

const blank: Choice = { payee: { id: '' }, reference: '', reusing: false }

/** What the first step of a payment to an entity holds, and the ways to change it. */
export function usePaymentChoice(type: EntityKind, saved: SavedPayment | undefined, onlyOfficialCurrency?: boolean) {
  const current = useAppSelector(state => getAccountsOfType(state, 'current'))
  const [choice, setChoice] = useState(() => (saved ? restore(saved) : blank))
  const [taken, setTaken] = useState(saved)
  if (saved !== taken) {
    setTaken(saved)
    // A saved payment whose account is gone leaves the chosen one.
    const isGone = current.length > 0 && !current.some(({ number }) => isSameAccount(number, saved?.fields.account))
    if (saved) setChoice({ ...restore(saved), ...(isGone && { accountNumber: choice.accountNumber }) })
  }
  const change = (changes: Partial<Choice>) => setChoice(now => ({ ...now, ...changes }))
  const select = ({ id, kind }: Choice['payee'], failure?: string) =>
    setChoice(now => {
      if (id === now.payee.id && (!kind || kind === now.payee.kind)) return now
      const { accountNumber, source } = now
      // The reference of a saved payment is one of its payee.
      return { ...blank, accountNumber, reference: source ? '' : now.reference, payee: { id, kind }, failure }
    })

  const openingNumber = useOpeningAccount()
  const officialCurrency = useAppSelector(state => state.bank.currency)
  // Any, where the bank's own currency isn't known.
  const payingCurrency = onlyOfficialCurrency && officialCurrency
  const accounts = current.filter(({ currency }) => !payingCurrency || currency === payingCurrency)
  const account =
    current.find(({ number }) => isSameAccount(number, choice.accountNumber)) ??
    accounts.find(({ number }) => number === openingNumber) ??
    accounts[0]

  const { payee, productCode, source } = choice
  const payees = useAppSelector(state => getPayees(state, type))
  const numbered = payees.filter(({ id }) => id === payee.id)
  const kind = payee.kind ?? kindsOfTyped.find(kind => numbered.some(each => each.kind === kind)) ?? type
  const entities = useAppSelector(state => state.payments.entities)
  const entity = toPayee(entities, kind, payee.id)

  const sellsProducts = kind === 'service' && entity.serviceType !== undefined
  const products = useProducts(sellsProducts ? entity.id : undefined, failure => select({ id: '' }, failure))
  const chosenProduct = products?.find(({ code }) => String(code) === productCode)
  // The amount of a saved payment is not that of whichever product stands in for its own.
  const hasLostProduct = productCode !== undefined && !chosenProduct

  return {
    ...{ accounts, account, payees, entity, products },
    isListed: numbered.some(({ key }) => key === entity.key),
    hasLostProduct,
    product: chosenProduct ?? products?.[0],
    requireReference: takesReference[kind] || Boolean(source?.fields.reference),
    reference: choice.reference,
    amount: hasLostProduct ? undefined : choice.amount,
    reusing: choice.reusing && !hasLostProduct,
    failure: choice.failure,

    select,
    selectAccount: (accountNumber: string) => change({ accountNumber, reusing: false }),
    selectProduct: (code: string) => change({ productCode: String(code), amount: undefined, reusing: false }),
    setReference: (reference: string) => change({ reference }),
  }
}
