import type { DeliveryBranch } from './branches'
import type { Outcome } from './outcome'
import type { Page } from './paging'

/** One cheque, or a run of them. Its dates are formatted by the back-end. */
export type CheckLot = {
  id: string
  number: string[]
  currency: string
  emission: string
  validity?: string
  typeDescription: string
  blocked: boolean
  blockReason: string
}

export type ChecksPage = Page & { checks: CheckLot[] }

/** `amount` is the number of cheques in a lot. */
type CheckType = { type: string; currency: string; description: string; amount: number }

export type ChecksInformations = { checkTypes: CheckType[]; branches: DeliveryBranch[] }

export type CheckRequest = {
  accountNumber: string
  currency: string
  batchQuantity: number
  checkType: string
  /** The branch's `name`, not its `code`. */
  deliveryBranch: string
  deliveryType: 'B'
}

export type CheckCancelRequest = {
  motive: string
  accountNumber: string
  currency: string
  firstCheck: string
  lastCheck: string
}

export type ChecksPricing = {
  sumAppliedPricing: number
  /** The back-end's spelling. */
  sumAppliedComissions: number
  sumAppliedTaxes: number
  sumAppliedExpenses: number
  sumOtherDebits: number
  expensesCurrency: string
  otherExpenses?: { description: string; value: number }[]
}

export type ChecksResult = Outcome<{ expenses: ChecksPricing }>
