import type { Numeric } from '@/api/records/money'
import type { StateAccount } from '@/api/records/transfers'
import { withoutBlanks } from '@/utils/formatters'
import type { ReuseParams } from '../params'

/** What the first step of a tax payment holds. */
export type TaxChoice = {
  isTransfer: boolean
  /** Absent until the customer or a saved operation names one. */
  accountNumber?: string
  /** The key of the state account that the customer has picked. A saved transfer names its own by number and name. */
  stateAccount?: string
  destinationAccount?: string
  beneficiaryName?: string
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
  const both = { reference: withoutBlanks(String(fields.reference ?? '')), amount: fields.amount, reusing: true }
  if (!('originAccount' in fields)) return { ...blank, ...both, accountNumber: fields.account }

  return {
    ...both,
    isTransfer: true,
    accountNumber: fields.originAccount,
    destinationAccount: fields.destinationAccount,
    beneficiaryName: fields.beneficiaryName,
    taxIdNumber: String(fields.taxIdNumber ?? ''),
    description: fields.description,
  }
}

export const onOtherRoad = ({ isTransfer, accountNumber, reference }: TaxChoice): TaxChoice => ({
  ...blank,
  isTransfer: !isTransfer,
  accountNumber,
  reference,
})

/** Neither the number nor the entity's id has to be one account's alone. */
export const keyOf = ({ id, account }: StateAccount) => `${id} ${account}`

/** The state account that a transfer goes to: the first, unless another one was named. */
export function destinationOf(choice: TaxChoice, offered: StateAccount[]) {
  const { stateAccount, destinationAccount, beneficiaryName } = choice
  if (stateAccount) return offered.find(each => keyOf(each) === stateAccount)
  if (!destinationAccount) return offered[0]
  const numbered = offered.filter(({ account }) => account === destinationAccount)
  return numbered.find(({ name }) => name === beneficiaryName) ?? numbered[0]
}

export const toStateAccount = (choice: TaxChoice, stateAccount: string): TaxChoice => ({
  ...choice,
  stateAccount,
  destinationAccount: undefined,
  beneficiaryName: undefined,
  amount: undefined,
  description: undefined,
  reusing: false,
})
