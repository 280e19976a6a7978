import { useMemo, useState } from 'react'
import type { Numeric } from '@/api/records/money'
import { getAccountsOfType } from '@/features/accounts/selectors'
import { useOpeningAccount } from '@/features/accounts/useOpeningAccount'
import type { SavedPayment } from '@/features/frequentOperations/types'
import { useAppSelector } from '@/reducers/hooks'
import { withoutBlanks } from '@/utils/formatters'
import { getEntityIds, getOfferedEntities, toPayee } from '../selectors'
import type { EntityKind } from '../types'
import { useProducts } from './useProducts'

const takesReference = { service: true, phonePayment: false, phoneAccount: true }

/** Only what the customer or a saved payment has said. All else follows from it, whenever the bank's lists arrive. */
type Choice = {
  accountNumber?: string
  entityId: string
  productCode?: string
  reference: string
  amount?: Numeric
  reusing: boolean
  /** The saved payment that the entity comes from. */
  source?: SavedPayment
  /** Why the last entity was taken back. */
  failure?: string
}

function restore(source: SavedPayment): Choice {
  const { account, entity, product, reference, amount } = source.fields
  return {
    accountNumber: account,
    entityId: String(entity ?? ''),
    productCode: product ? String(product) : undefined,
    reference: withoutBlanks(String(reference ?? '')),
    amount: amount ?? undefined,
    reusing: true,
    source,
  }
}

const blank: Choice = { entityId: '', reference: '', reusing: false }

/** What the first step of a payment to an entity holds, and the ways to change it. */
export function usePaymentChoice(kind: EntityKind, saved: SavedPayment | undefined, onlyOfficialCurrency?: boolean) {
  const current = useAppSelector(state => getAccountsOfType(state, 'current'))
  const [choice, setChoice] = useState(() => (saved ? restore(saved) : blank))
  const [taken, setTaken] = useState(saved)
  if (saved !== taken) {
    setTaken(saved)
    // A saved payment whose account is gone leaves the chosen one.
    const isGone = current.length > 0 && !current.some(({ number }) => number === saved?.fields.account)
    if (saved) setChoice({ ...restore(saved), ...(isGone && { accountNumber: choice.accountNumber }) })
  }
  const change = (changes: Partial<Choice>) => setChoice(now => ({ ...now, ...changes }))
  const selectEntity = (entityId: string, failure?: string) =>
    setChoice(now => {
      if (now.entityId === entityId) return now
      const { accountNumber, source } = now
      // The reference of a saved payment is one of its entity.
      return { ...blank, accountNumber, reference: source ? '' : now.reference, entityId, failure }
    })

  const openingNumber = useOpeningAccount()
  const officialCurrency = useAppSelector(state => state.bank.currency)
  const accounts = current.filter(({ currency }) => !onlyOfficialCurrency || currency === officialCurrency)
  const account =
    current.find(({ number }) => number === choice.accountNumber) ??
    accounts.find(({ number }) => number === openingNumber) ??
    accounts[0]

  const { entityId, productCode, source } = choice
  const entityIds = useAppSelector(state => getEntityIds(state, kind))
  const offered = useAppSelector(state => getOfferedEntities(state, kind))
  const defaultImage = useAppSelector(state => state.payments.entities.defaultImages[kind])
  const entities = useMemo(() => entityIds.flatMap(id => offered[id] ?? []), [entityIds, offered])

  const savedType = source?.paymentType === 'taxes' ? undefined : source?.paymentType
  const entityType = kind === 'service' ? (savedType ?? offered[entityId]?.entityType ?? 'service') : kind
  const record = useAppSelector(state => state.payments.entities.payments[entityType][entityId])

  const sellsProducts = entityType === 'service' && record?.serviceType !== undefined
  const products = useProducts(sellsProducts ? entityId : undefined, failure => selectEntity('', failure))
  const chosenProduct = products?.find(({ code }) => String(code) === productCode)
  // The amount of a saved payment is not that of whichever product stands in for its own.
  const hasLostProduct = productCode !== undefined && !chosenProduct

  return {
    ...{ accounts, account, entityIds, entities, defaultImage, entityType, products },
    entity: toPayee(entityId, record, defaultImage),
    isListed: record !== undefined,
    hasLostProduct,
    product: chosenProduct ?? products?.[0],
    requireReference: takesReference[entityType] || Boolean(source?.fields.reference),
    reference: choice.reference,
    amount: hasLostProduct ? undefined : choice.amount,
    reusing: choice.reusing && !hasLostProduct,
    failure: choice.failure,

    selectEntity: (id: string) => selectEntity(id),
    selectAccount: (accountNumber: string) => change({ accountNumber, reusing: false }),
    selectProduct: (code: string) => change({ productCode: String(code), amount: undefined, reusing: false }),
    setReference: (reference: string) => change({ reference }),
  }
}
