import { createSelector } from '@reduxjs/toolkit'
import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import type { RootState } from '@/reducers/root'
import { accountKey } from '@/utils/formatters'
import { denormalize } from '@/utils/normalize'

/** In the bank's order. */
export const getBeneficiaryList = createSelector([(state: RootState) => state.beneficiaries], list => denormalize(list))

/** Finds the beneficiary, if any, who is saved under an account, in whichever form of its number. */
export const getBeneficiaryFinder = createSelector([getBeneficiaryList], beneficiaries => {
  // Of two under the same account the first counts.
  const byAccount = new Map(beneficiaries.map(each => [accountKey(each.reference), each] as const).reverse())
  return (reference = '') => byAccount.get(accountKey(reference))
})

export const getBeneficiaryOf = (state: RootState, reference: string | undefined) =>
  getBeneficiaryFinder(state)(reference)

export const initialOf = ({ name }: SavedBeneficiary) => [...name][0]?.toUpperCase() ?? ''

/** By first letter, as the letters first occur. Digits stand before them, in rising order. */
export const getBeneficiarySections = createSelector([getBeneficiaryList], beneficiaries => {
  const titles = [...new Set(beneficiaries.map(initialOf))]
  const digits = titles.filter(title => /\d/.test(title)).sort()
  return [...new Set([...digits, ...titles])].map(title => ({
    title,
    data: beneficiaries.filter(beneficiary => initialOf(beneficiary) === title),
  }))
})
