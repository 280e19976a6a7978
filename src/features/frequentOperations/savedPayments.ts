import { entityLists } from '@/features/payments/actions'
import { entityKinds, paymentKinds } from '@/features/payments/paymentKinds'
import type { EntityKind } from '@/features/payments/types'
import { navigate } from '@/navigation/actions'
import type { AppThunk } from '@/reducers/hooks'
import { getHeldPermissions } from '@/reducers/profiles/selectors'
import { awaitLists, getPaymentsFrequentOperations, type ListRequest, savedLists } from './actions'
import { getListedKinds } from './selectors'
import type { SavedPayment, SavedPaymentType, SavedTaxTransfer } from './types'

/** For the rows' names and pictures. A row can do without those. */
const loadEntities =
  (kind: EntityKind): AppThunk<Promise<unknown> | false> =>
  (dispatch, getState) =>
    getHeldPermissions(getState()).includes(entityLists[kind].permission) &&
    dispatch(entityLists[kind].get()).catch(() => {})

export const loadAllSavedPayments = (): AppThunk<Promise<unknown>> => dispatch =>
  Promise.all([dispatch(getPaymentsFrequentOperations()), ...entityKinds.map(kind => dispatch(loadEntities(kind)))])

/** Those that one kind's form pays. Each list goes with a second request, and only who may send both sends either. */
export const loadSavedPayments =
  (paymentType: SavedPaymentType): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const held = getHeldPermissions(getState())
    const lists: ListRequest[] = []
    const entities = []

    for (const kind of getListedKinds(getState(), paymentType)) {
      const { list, permissions } = savedLists[kind]
      const second = kind === 'taxes' ? savedLists.taxesTransfer.permissions.list : entityLists[kind].permission
      if (!held.includes(permissions.list) || !held.includes(second)) continue

      lists.push(dispatch(list()))
      if (kind === 'taxes') lists.push(dispatch(savedLists.taxesTransfer.list()))
      else entities.push(dispatch(loadEntities(kind)))
    }
    return Promise.all([dispatch(awaitLists(lists)), ...entities])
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
