import type { Numeric } from '@/api/records/money'
import { withoutBlanks } from '@/utils/formatters'
import type { ReuseParams } from '../params'

/** What the first step of a tax payment holds. */
export type TaxChoice = {
  isTransfer: boolean
  /** Absent until the customer or a saved operation names one. So is the state account. */
  accountNumber?: string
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

export const toStateAccount = (choice: TaxChoice, destinationAccount: string): TaxChoice => ({
  ...choice,
  destinationAccount,
  beneficiaryName: undefined,
  amount: undefined,
  description: undefined,
  reusing: false,
})
