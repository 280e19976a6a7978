import { createSelector } from '@reduxjs/toolkit'
import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import type { RootState } from '@/reducers/root'
import { withoutGroups } from '@/utils/formatters'
import { denormalize } from '@/utils/normalize'

/** In the bank's order. */
export const getBeneficiaryList = createSelector([(state: RootState) => state.beneficiaries], list => denormalize(list))

/** Finds the beneficiary, if any, who is saved under an account number, NIB or IBAN. */
export const getBeneficiaryFinder = createSelector([getBeneficiaryList], beneficiaries => {
  // Of two under the same number the first counts.
  const byNumber = new Map(beneficiaries.map(each => [withoutGroups(each.reference), each] as const).reverse())
  return (reference = '') => byNumber.get(withoutGroups(reference))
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
