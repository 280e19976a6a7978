import { entityLists } from '@/features/payments/actions'
import { navigate } from '@/navigation/actions'
import type { AppThunk } from '@/reducers/hooks'
import { getSelectedProfile } from '@/reducers/profiles/selectors'
import { getPaymentsFrequentOperations, loadSavedLists, type SavedKind } from './actions'
import { getListedKinds } from './selectors'
import type { SavedPayment, SavedPaymentType, SavedTaxTransfer } from './types'

/** With the entities, for their names and pictures. A row can do without those. */
export const loadSavedPayments =
  (paymentType?: SavedPaymentType): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const held = getSelectedProfile(getState())?.permissions ?? []
    const kinds = getListedKinds(getState(), paymentType)
    const lists = kinds.flatMap((kind): SavedKind[] => (kind === 'taxes' ? [kind, 'taxesTransfer'] : [kind]))
    const saved = dispatch(paymentType ? loadSavedLists(lists) : getPaymentsFrequentOperations())
    const entities = (['phonePayment', 'phoneAccount', 'service'] as const)
      .filter(kind => kinds.includes(kind) && held.includes(entityLists[kind].permission))
      .map(kind => dispatch(entityLists[kind].get()))
    return Promise.all([saved, Promise.allSettled(entities)])
  }

const forms = {
  service: { menuId: 'service-payments', route: 'ServicePayments' },
  phonePayment: { menuId: 'phone-payments', route: 'PhonePayments' },
  phoneAccount: { menuId: 'phone-account-payments', route: 'PhoneAccountPayments' },
  taxes: { menuId: 'taxes-payments', route: 'TaxesPayments' },
} as const

/** Opens the form that pays this kind in this bank, filled in. */
export const reusePayment =
  (saved: SavedPayment | SavedTaxTransfer, kind: SavedPaymentType): AppThunk =>
  (dispatch, getState) => {
    const { menu, system } = getState()
    const isTabbed = menu['angola-payments']?.result.includes(forms[kind].menuId)
    const target = system.config.servicePayments?.includes(kind) ? 'service' : kind
    // A copy, so that the form takes the same payment in a second time too.
    const params = { frequentOperation: { ...saved }, initialRouteName: forms[kind].route }
    dispatch(navigate(isTabbed ? 'AngolaPaymentsTab' : `${forms[target].route}StepZero`, params))
  }
