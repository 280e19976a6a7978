/*
 * Describes the accounts that a customer holds and the replies that list and detail them. A common
 * base of number, name and currency is widened for each kind of account, and one map from a kind's
 * key to its record gives both the union of all accounts and the lists of the reply. The details
 * reply uses the same keys, but has no member for `accounting`. These are types only, so nothing
 * here checks at run time that a reply fits them.
 */
import type { ValueOf } from '@/utils/valueOf'
import type { CreditMovementTypeEnum } from '../enumerations'
import type { OperationLink } from '../requestAction'
import type { Numeric } from './money'

export type AccountType = 'current' | 'escrow' | 'term' | 'credit' | 'accounting'

type Account = { number: string; name?: string; currency: string }

export type CurrentAccount = Account & { balance: number; isDefault?: boolean }

/** Its dates are written day first. */
type EscrowAccount = Account & { balance: number; emissionDate: string; validityDate: string }

export type TermAccount = Account & {
  balance: number
  /**
   * May arrive as a text, so convert it before calculating: at run time `'30' + 1` gives `'301'`.
   */
  paydays: Numeric
  /** Percent. */
  interestRate: Numeric
  constitutionDate: string
  maturityDate: string
  canReinforce: boolean
  canMobilize: boolean
  isSaving: boolean
  branch: string
  product: string
  component: string
  componentDescription: string
}

export type CreditInstalment = { type: ValueOf<typeof CreditMovementTypeEnum>; date: string; value: number }

export type CreditAccount = Account & {
  /** What is still owed. */
  debtToEquity: number
  solicitedAmount: number
  amortizedCapital: number
  /**
   * An empty text can stand in place of the number. `Number('')` is 0, so test for it before
   * converting wherever "no value" and zero must differ.
   */
  irregularCapital: number | ''
  startDate: string
  maturityDate: string
  interestRate: number
  nextMovements: CreditInstalment[]
}

type AccountingAccount = Account & { group: string; accountClass: string; isUserAssociated: boolean }

/**
 * `CustomerAccount` and `AccountsReply` index this map with each member of `AccountType`, so a
 * kind added there without an entry here fails to compile.
 */
export type AccountsByType = {
  current: CurrentAccount
  escrow: EscrowAccount
  term: TermAccount
  credit: CreditAccount
  accounting: AccountingAccount
}

/**
 * No member names the kind, so whoever merges the lists must keep the key under which an account
 * came. Not all members are shared either: credit and accounting accounts have no `balance`.
 */
export type CustomerAccount = AccountsByType[AccountType]

type AccountImages = { accountImages?: { product: string; component: string; image: string }[]; defaultImage?: string }

/**
 * A kind may be absent altogether instead of coming as an empty list, so check each key before
 * reading it.
 */
export type AccountsReply = { [Type in AccountType]?: AccountsByType[Type][] } & AccountImages

export type AccountGroupsReply = { accountGroups: string[] }

export type CurrentAccountDetails = {
  accounting?: number
  available?: number
  authorized?: number
  averageAccounting?: number
  pendingDebit?: number
  pendingCredit?: number
  overdraftLimit?: number
  bin: string
  iban: string
  bicSwift: string
  report?: OperationLink
  accountNumber?: string
  isDefault?: boolean
  branch?: string
  branchDescription?: string
  firstAccountHolder?: string
  minimumBalance?: number
  extractTypeDescription?: string
  extractPeriodicityDescription?: string
  lastExtractNumber?: string
  lastExtractDate?: string
  clientEntities?: { name: string; clientRelationship: string }[]
}

type EscrowAccountDetails = Pick<CurrentAccountDetails, 'accounting' | 'available' | 'averageAccounting' | 'branch'>

type ContractDetails = Account & { product: string; component: string; counter: string }

/**
 * `number`, `currency`, `product` and `component` stay required, because `ContractDetails` demands
 * them even though `Partial` loosens them. The rest, `balance` included, may be absent.
 */
type TermAccountDetails = ContractDetails & Partial<TermAccount> & { branchDescription?: string }

type CreditAccountDetails = ContractDetails

export type AccountDetailsReply = AccountImages & {
  current?: CurrentAccountDetails
  escrow?: EscrowAccountDetails
  term?: TermAccountDetails
  credit?: CreditAccountDetails
}

export type BalancePoint = { date: string; amount: Numeric }

export type BalanceReport = Record<'day' | 'week' | 'month', BalancePoint[]>

export type PersonalizeAccountBody = { name: string }
