import { getHeldPermissions } from '@/features/access/session/rights'
import { entityLists } from '@/features/payments/actions'
import { entityKinds, paymentKinds } from '@/features/payments/paymentKinds'
import type { EntityKind } from '@/features/payments/types'
import { navigate } from '@/navigation/actions'
import type { AppThunk } from '@/reducers/hooks'
import { loadSavedLists } from './actions'
import { getPermittedLists } from './selectors'
import type { SavedPayment, SavedPaymentType, SavedTaxTransfer } from './types'

/** For the rows' names and pictures. A row can do without those. */
const loadEntities =
  (kind: EntityKind): AppThunk<Promise<unknown> | false> =>
  (dispatch, getState) =>
    getHeldPermissions(getState()).includes(entityLists[kind].permission) &&
    dispatch(entityLists[kind].get()).catch(() => {})

/** Those that one kind's form pays, or all. */
export const loadSavedPayments =
  (paymentType?: SavedPaymentType): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const kinds = getPermittedLists(getState(), paymentType)
    return Promise.all([
      dispatch(loadSavedLists(kinds)),
      ...entityKinds.filter(kind => kinds.includes(kind)).map(kind => dispatch(loadEntities(kind))),
    ])
  }

/** Opens the form that pays this kind in this bank, filled in. */
export const reusePayment =
  (saved: SavedPayment | SavedTaxTransfer, kind: SavedPaymentType): AppThunk =>
  (dispatch, getState) => {
    const { menu, system } = getState()
    const { menuId, route } = paymentKinds[kind]
    const isTabbed = menu['angola-payments']?.result.includes(menuId)
    const target = system.config.servicePayments?.includes(kind) ? 'service' : kind
    // A copy, so that the form takes the same payment in a second time too.
    const params = { frequentOperation: { ...saved }, initialRouteName: route }
    dispatch(navigate(isTabbed ? 'AngolaPaymentsTab' : `${paymentKinds[target].route}StepZero`, params))
  }
