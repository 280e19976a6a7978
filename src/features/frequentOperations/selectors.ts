import { createSelector } from '@reduxjs/toolkit'
import { formKinds, kindsUnder } from '@/features/payments/paymentKinds'
import { getBeneficiaryFinder } from '@/features/transfers/beneficiaries/selectors'
import type { RootState } from '@/reducers/root'
import { mayList } from './actions'
import type { SavedPayment, SavedPaymentType, SavedTaxTransfer } from './types'

const getLists = (state: RootState) => state.frequentOperations

export const getSavedTransfers = createSelector([getLists, getBeneficiaryFinder], ({ transfers }, findBeneficiary) =>
  [...transfers.internal, ...transfers.national, ...transfers.international].map(saved => ({
    saved,
    beneficiary: findBeneficiary(saved.fields.destinationAccount),
  })),
)

/** The kinds that a list shows: all, or those of one kind's screens. */
export const getListedKinds = createSelector(
  [(state: RootState) => state.system.config.servicePayments, (_: RootState, kind?: SavedPaymentType) => kind],
  (added, kind): SavedPaymentType[] => (kind ? kindsUnder(kind, formKinds, added) : formKinds),
)

const paymentLists = ['service', 'phoneAccount', 'phonePayment', 'taxes', 'taxesTransfer'] as const

/** The lists for one kind's screens that the customer may see, in the order in which the bank is asked for them. */
export function getPermittedLists(state: RootState, kind: SavedPaymentType) {
  const kinds = getListedKinds(state, kind)
  return paymentLists.filter(list => kinds.includes(list === 'taxesTransfer' ? 'taxes' : list) && mayList(state, list))
}

export const getSavedPayments = createSelector([getLists, getListedKinds], ({ payments, transfers }, kinds) =>
  kinds.flatMap((kind): (SavedPayment | SavedTaxTransfer)[] =>
    kind === 'taxes' ? [...payments.taxes, ...transfers.taxes] : payments[kind],
  ),
)
