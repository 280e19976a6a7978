import { useRef, useState } from 'react'
import { settled } from '@/api/settled'
import { useIsBarred, useIsBarredFromAccounts } from '@/features/access/session/rights'
import { getAccounts } from '@/features/accounts/actions'
import { useAccountSelection } from '@/features/accounts/carousel/useAccountSelection'
import { getUserCategories } from '@/features/accounts/categories/actions'
import { getHasCategories } from '@/features/accounts/categories/selectors'
import { getAccountsOfType } from '@/features/accounts/selectors'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getPaginationLimit } from '@/reducers/system'
import { usePagedList } from '@/ui/lists/usePagedList'
import { type Load, useLoad } from '@/ui/screen/useLoad'
import { getMovementList, getNextMovements } from './actions'
import type { MovementConditions } from './types'

/** Loads, at each showing, the accounts of a type and then the selected one's movements, which it pages. */
export function useAccountMovements(accountType: 'current' | 'term', conditions?: MovementConditions) {
  const dispatch = useAppDispatch()
  const accountNumber = useAccountSelection(accountType).selectedAccount
  const hasCategories = useAppSelector(getHasCategories)
  const limit = useAppSelector(getPaginationLimit)
  const accountsLoad = useRef<Promise<unknown>>(undefined)

  // Deposits that are held show at once, unless an order has made the store forget their balances.
  const isForDeposits = accountType === 'term'
  const holdsDeposits = useAppSelector(
    state => isForDeposits && getAccountsOfType(state, 'term').some(({ balance }) => balance !== undefined),
  )
  const isBarred = useIsBarredFromAccounts(accountType)
  const accounts = useLoad(
    () => {
      if (!hasCategories) dispatch(getUserCategories())
      accountsLoad.current = dispatch(getAccounts(accountType))
      return accountsLoad.current
    },
    undefined,
    holdsDeposits || undefined,
  )

  const movements = usePagedList({
    list: useAppSelector(state => state.movements),
    query: accountNumber ? { accountNumber, limit, ...conditions } : undefined,
    async getPage(query) {
      // When they fail, the accounts that are held still have their movements.
      await settled(accountsLoad.current)
      return (query.offset ? getNextMovements : getMovementList)(query)
    },
    emptyId: 'movements.empty',
    isBarred: useIsBarred('getMovements'),
  })

  // The very first page of current accounts is waited for under the screen's cover, however it ends.
  const [hasTriedPage, setTriedPage] = useState(false)
  if (!hasTriedPage && accountNumber && movements.load.status !== 'waiting') setTriedPage(true)
  const awaitsPage = !isForDeposits && accounts.hasLoaded && accountNumber && !hasTriedPage
  const load: Load = { ...accounts, isBarred, ...(awaitsPage && { status: 'waiting', hasLoaded: false }) }

  return { selectedAccount: accountNumber, load, listProps: movements.listProps }
}
