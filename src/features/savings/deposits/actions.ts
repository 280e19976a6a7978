import { accountsOperations } from '@/api/groups/accounts'
import { plainRequest } from '@/api/plainRequest'
import type { ConditionsDocument } from '@/api/records/reports'
import type { CreateTermAccountBody } from '@/api/records/termDeposits'
import type { RequestAction } from '@/api/requestAction'
import { type TransactionRoutes, transactional } from '@/reducers/confirmations'
import { normalizer } from './normalizer'
import { type Catalogue, GET_SAVINGS_PRODUCTS, GET_SAVINGS_PRODUCTS_FIN, REQUEST_SAVINGS_PRODUCTS } from './types'

export const getTermAccount = (): RequestAction<Catalogue> => ({
  type: GET_SAVINGS_PRODUCTS.DEFAULT,
  request: plainRequest(accountsOperations.getTermAccount),
  onSuccess: normalizer.getTermAccount,
})

type ConditionsQuery = Pick<CreateTermAccountBody, 'currentAccount' | 'amount' | 'product' | 'days' | 'initialDate'> & {
  productComponent: string
}

export function getTermAccountConditions(query: ConditionsQuery): RequestAction<ConditionsDocument> {
  const { currentAccount, amount, product, productComponent, days, initialDate } = query
  const request = plainRequest(accountsOperations.getTermAccountConditions, {
    params: { currentAccount, amount, product, productComponent, days, initialDate },
  })
  return { type: GET_SAVINGS_PRODUCTS_FIN.DEFAULT, request }
}

export function createTermAccount(values: CreateTermAccountBody, meta: TransactionRoutes) {
  const { currentAccount, currency, product, component, interestCurrentAccount, amount, days, initialDate } = values
  const data = { currentAccount, currency, product, component, interestCurrentAccount, amount, days, initialDate }
  return transactional({
    type: REQUEST_SAVINGS_PRODUCTS.DEFAULT,
    request: plainRequest(accountsOperations.createTermAccount, { data }),
    meta,
  })
}
