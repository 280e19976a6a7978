import { getHeldPermissions } from '@/features/access/session/rights'
import { entityLists } from '@/features/payments/actions'
import { entityKinds, paymentKinds } from '@/features/payments/paymentKinds'
import { navigate } from '@/navigation/actions'
import type { AppThunk } from '@/reducers/hooks'
import { getPaymentsFrequentOperations, loadSavedLists, type SavedKind } from './actions'
import { getPermittedLists } from './selectors'
import type { SavedPayment, SavedPaymentType, SavedTaxTransfer } from './types'

/** For the rows' names and pictures. A row can do without those. */
const loadEntities =
  (saved: SavedKind): AppThunk<Promise<unknown> | undefined> =>
  (dispatch, getState) => {
    const kind = entityKinds.find(each => each === saved)
    if (!kind || !getHeldPermissions(getState()).includes(entityLists[kind].permission)) return
    return dispatch(entityLists[kind].get()).catch(() => {})
  }

/** Those that one kind's form pays, each list with its entities, or all. */
export const loadSavedPayments =
  (paymentType?: SavedPaymentType): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const entitiesOf = (kind: SavedKind) => dispatch(loadEntities(kind))
    if (!paymentType) {
      const lists = dispatch(getPaymentsFrequentOperations())
      return Promise.all([lists, ...(['phonePayment', 'phoneAccount', 'service'] as const).map(entitiesOf)])
    }
    return dispatch(loadSavedLists(getPermittedLists(getState(), paymentType), entitiesOf))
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
