import { useMemo, useState } from 'react'
import { settled } from '@/api/settled'
import { useIsBarred, useIsBarredFromAccounts } from '@/features/access/session/rights'
import { getAccounts } from '@/features/accounts/actions'
import { getSelectedAccountId } from '@/features/accounts/selectors'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { PAGE_SIZE } from '@/reducers/pagedList'
import { getPaginationLimit } from '@/reducers/system'
import { useChoice } from '@/ui/lists/useChoice'
import { usePagedList } from '@/ui/lists/usePagedList'
import { type Load, useLoad } from '@/ui/screen/useLoad'
import { getChecks, getChecksInformations } from '../actions'
import { getCheckAccounts } from '../selectors'

/** The account on show and its cheques. The choice is the screen's own: the selected current account stays as it is. */
export function useAccountChecks() {
  const dispatch = useAppDispatch()
  const limit = useAppSelector(getPaginationLimit) ?? PAGE_SIZE
  const accounts = useAppSelector(getCheckAccounts)
  const accountIds = useMemo(() => accounts.map(({ number }) => number), [accounts])
  const preferred = useAppSelector(state => getSelectedAccountId(state, 'current'))
  const [selectedAccount, onAccountChange] = useChoice(accountIds, preferred)
  const askForAccounts = () => [dispatch(getAccounts('current')), dispatch(getAccounts('escrow'))]

  const { listProps, ...checks } = usePagedList({
    list: useAppSelector(state => state.checks),
    query: selectedAccount ? { accountNumber: selectedAccount, limit } : undefined,
    async getPage(query) {
      if (!query.offset) {
        await settled(...askForAccounts(), dispatch(getChecksInformations(query.accountNumber)))
      }
      return getChecks(query)
    },
    emptyId: 'checks.query.empty',
    isBarred: useIsBarred('checksDetails'),
  })

  const isBarred = useIsBarredFromAccounts('current')
  const withoutAccount = useLoad(async () => {
    if (selectedAccount) return
    const requests = askForAccounts()
    // A refusal counts only once the other list has brought no account either.
    await Promise.allSettled(requests)
    await Promise.all(requests)
  }, selectedAccount)

  // Only the screen's very first list is waited for under its cover, however it ends.
  const [hasTried, setTried] = useState(false)
  if (!hasTried && selectedAccount && checks.load.status !== 'waiting') setTried(true)
  // Later ones, also those after an order, tell of themselves in the list.
  const { reload } = checks.load
  const withAccount: Load = { status: hasTried ? 'loaded' : 'waiting', hasLoaded: hasTried, reload }

  return {
    account: accounts.find(({ number }) => number === selectedAccount),
    selection: { accountIds, selectedAccount, onAccountChange },
    load: selectedAccount ? withAccount : { ...withoutAccount, isBarred },
    listProps,
  }
}
