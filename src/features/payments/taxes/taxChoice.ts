import type { Numeric } from '@/api/records/money'
import type { StateAccount } from '@/api/records/transfers'
import { isSameAccount, withoutBlanks } from '@/utils/formatters'
import type { ReuseParams } from '../params'

/** What the first step of a tax payment holds. */
export type TaxChoice = {
  isTransfer: boolean
  /** Absent until the customer or a saved operation names one. */
  accountNumber?: string
  /** The state account that the customer has picked, or as much of it as a saved transfer tells. */
  destination?: Partial<StateAccount>
  reference: string
  taxIdNumber: string
  amount?: Numeric
  description?: string
  reusing: boolean
}

const blank: TaxChoice = { isTransfer: false, reference: '', taxIdNumber: '', reusing: false }

/** Road and values in one step, for a change of road alone would take the saved amount with it. */
export function choiceOf(saved: ReuseParams['frequentOperation']): TaxChoice {
  if (!saved) return blank
  const { fields } = saved
  const both = { reference: withoutBlanks(fields.reference ?? ''), amount: fields.amount, reusing: true }
  if (!('originAccount' in fields)) return { ...blank, ...both, accountNumber: fields.account }

  const { originAccount, destinationAccount, beneficiaryName, taxIdNumber = '', description } = fields
  return {
    ...both,
    isTransfer: true,
    accountNumber: originAccount,
    destination: destinationAccount ? { account: destinationAccount, name: beneficiaryName } : undefined,
    taxIdNumber,
    description,
  }
}

export const onOtherRoad = ({ isTransfer, accountNumber, reference }: TaxChoice): TaxChoice => ({
  ...blank,
  isTransfer: !isTransfer,
  accountNumber,
  reference,
})

/**
 * The state account that a transfer goes to: the first, unless another one was named. Several may share a number, and a
 * saved transfer's may no longer be listed.
 */
export function destinationOf({ destination }: TaxChoice, offered: StateAccount[]): Partial<StateAccount> | undefined {
  if (!destination) return offered[0]
  const { account, name, id } = destination
  const numbered = offered.filter(each => isSameAccount(each.account, account))
  return numbered.find(each => each.name === name && (id === undefined || each.id === id)) ?? numbered[0] ?? destination
}

export const toStateAccount = (choice: TaxChoice, destination: StateAccount): TaxChoice => ({
  ...choice,
  destination,
  amount: undefined,
  description: undefined,
  reusing: false,
})
