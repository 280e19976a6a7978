import type { AccountType } from '@/api/records/accounts'
import { isMenuId } from '@/features/frame/menu/isMenuId'
import { isAllowed } from '@/features/frame/menu/menuPermissions'
import { getSelectedProfile } from '@/reducers/profiles/selectors'
import type { RootState } from '@/reducers/root'

/** Whoever may not has no accounts here, and asking would fail each time. Before the rights have come, the bank decides. */
export function mayListAccounts(state: RootState, accountType: AccountType) {
  const profile = getSelectedProfile(state)
  const menuId = `${accountType}-accounts`
  return !profile?.permissions.length || !isMenuId(menuId) || isAllowed(menuId, profile)
}
