import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import type { SavedTransfer } from '@/features/frequentOperations/types'
import type { TransferType } from '@/utils/businessConstants'
import { withoutGroups } from '@/utils/formatters'
import { optionalNames } from '../fields'
import type { SavedValues } from '../params'

/** Where the money is to go, and what came with that choice. */
export type Destination = {
  number: string
  beneficiary?: SavedBeneficiary
  /** Of the saved transfer that it was taken from. */
  saved?: SavedTransfer['fields']
  /** Nothing has been changed since. */
  reusing?: boolean
}

const noPayee = {
  beneficiaryName: undefined,
  beneficiaryAddress: undefined,
  destinationEmail: undefined,
  beneficiaryEmail: undefined,
  swift: undefined,
  bankName: undefined,
  bankAddress: undefined,
}

/** Of a saved transfer, the amount and the payer's own texts stay. What described its payee must not reach another. */
export const toBeneficiary = ({ saved }: Destination, beneficiary: SavedBeneficiary): Destination => ({
  number: withoutGroups(beneficiary.reference),
  beneficiary,
  saved: saved && { ...saved, ...noPayee },
})

export function savedValuesOf({ saved }: Destination, type: TransferType): SavedValues {
  const { amount, isUrgent, beneficiaryName, beneficiaryAddress, swift, bankName, bankAddress } = saved ?? {}
  const names = [...optionalNames(type), ...(type === 'international' ? (['expensesDetails'] as const) : [])]
  const optional = Object.fromEntries(names.map(name => [name, saved?.[name]]))
  return {
    amount: amount?.toString(),
    ...{ isUrgent, beneficiaryName, beneficiaryAddress, swift, bankName, bankAddress },
    purpose: { category: saved?.category, motive: saved?.motive },
    optional,
    hasOptional: Object.values(optional).some(Boolean),
  }
}
