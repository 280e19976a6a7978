import { createAction } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type { ConditionsDocument } from '@/api/records/reports'
import type { TermDepositProduct } from '@/api/records/termDeposits'

export const GET_SAVINGS_PRODUCTS = asyncActionType('GET_SAVINGS_PRODUCTS')
export const GET_SAVINGS_PRODUCTS_FIN = asyncActionType('GET_SAVINGS_PRODUCTS_FIN')
export const REQUEST_SAVINGS_PRODUCTS = asyncActionType('REQUEST_SAVINGS_PRODUCTS')

export const clearSavingsProductsFIN = createAction('CLEAR_SAVINGS_PRODUCTS_FIN')

/** A product keeps its components, as two products may give theirs the same id. */
export type Catalogue = {
  entities: { product: Record<string, TermDepositProduct> }
  /** The products' ids, in the bank's order. */
  result: string[]
}

export type RequestSavingsState = Catalogue & {
  /** The standard information document, until it has been opened. */
  FIN: ConditionsDocument
  /** The outcome of the last subscription. */
  status: unknown
}
