import type { OperationLink } from '../requestAction'
import type { Money, Numeric } from './money'
import type { Page } from './paging'

/** `name` completes a message id; `description` is the back-end's own wording. */
export type MovementSubcategory = { id: number; name: string; description: string }

export type MovementCategory = MovementSubcategory & {
  defaultSubcategory: number
  subcategories: MovementSubcategory[]
}

export type CategoryGenre = { defaultCategory: number; items: MovementCategory[] }

export type CategoriesReply = { categories: Record<'expenses' | 'revenue', CategoryGenre> }

type Counterpart = { name?: string; image?: string }

/** An `amount` above 0 is a credit. */
export type AccountMovement = Money & {
  id: string
  type?: string
  description: string
  date: string
  /** Its subcategories don't come in the form that the list of categories has, so they are not to be read here. */
  category?: Omit<MovementCategory, 'subcategories'> & { subcategories?: unknown[] }
  subcategory?: MovementSubcategory
  beneficiary?: Counterpart
}

export type MovementPage = Page & { movements: AccountMovement[] }

export type MovementDetails = {
  id: string
  description: string
  date: string
  amount: Numeric
  currency: string
  /** The account's balance after the movement. */
  estimatedBalance: number
  type?: string
  category?: Pick<MovementCategory, 'id' | 'name' | 'description'>
  payer?: string
  payee?: string
  fromTo?: string
  beneficiary?: Counterpart
  report?: OperationLink
  netvend?: { response: { tokens: { token: string }[] } }
  topup?: { response: { token: string } }
  valueDate?: string
  bin?: string
  documentNumber?: string
  documentType?: string
  operationNumber?: string
  paymentId?: number
  hasImage?: boolean
}

export type MapCategoryBody = { accountNumber: string; movementId: string; categoryId: number; subcategoryId: number }
