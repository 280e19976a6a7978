import { useLayoutEffect } from 'react'
import type { AccountType } from '@/api/records/accounts'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getAccountsIds, getSelectedAccountId, getShownAccountId } from '../selectors'
import { setSelectedAccount } from '../types'

/**
 * Binds a carousel to the store's selection for a type: `<AccountList {...useAccountSelection('term')} … />`.
 * When the selected account has left the list, the first one is selected, so that slide, name and buttons agree.
 */
export function useAccountSelection(accountType: AccountType) {
  const dispatch = useAppDispatch()
  const accountIds = useAppSelector(state => getAccountsIds(state, accountType))
  const stored = useAppSelector(state => getSelectedAccountId(state, accountType))
  const selectedAccount = useAppSelector(state => getShownAccountId(state, accountType))

  useLayoutEffect(() => {
    // Before the first selection the list may be that of the greeting, and the bank's own names the default account.
    if (stored && selectedAccount && selectedAccount !== stored)
      dispatch(setSelectedAccount(selectedAccount, accountType))
  }, [selectedAccount, stored, accountType, dispatch])

  function onAccountChange(accountNumber: string) {
    if (accountNumber !== selectedAccount) dispatch(setSelectedAccount(accountNumber, accountType))
  }

  return { accountIds, selectedAccount, onAccountChange }
}
