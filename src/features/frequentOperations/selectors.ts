import { createSelector } from '@reduxjs/toolkit'
import { formKinds, kindsUnder } from '@/features/payments/paymentKinds'
import { getBeneficiaryFinder } from '@/features/transfers/beneficiaries/selectors'
import type { RootState } from '@/reducers/root'
import type { PaymentType } from '@/utils/businessConstants'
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

/** The bank's lists of saved payments, those of one kind's screens or all, that the customer may see. */
export const getPermittedLists = (state: RootState, kind?: SavedPaymentType) =>
  getListedKinds(state, kind)
    .flatMap((listed): PaymentType[] => (listed === 'taxes' ? ['taxes', 'taxesTransfer'] : [listed]))
    .filter(list => mayList(state, list))

export const getSavedPayments = createSelector([getLists, getListedKinds], ({ payments, transfers }, kinds) =>
  kinds.flatMap((kind): (SavedPayment | SavedTaxTransfer)[] =>
    kind === 'taxes' ? [...payments.taxes, ...transfers.taxes] : payments[kind],
  ),
)
