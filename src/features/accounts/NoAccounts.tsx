import { useIsBarredFromAccounts } from '@/features/access/session/rights'
import { useAppSelector } from '@/reducers/hooks'
import EmptyState from '@/ui/screen/EmptyState'

/** For who has no current account, none in the right currency or no right to them, in place of what needs one. */
export default function NoAccounts() {
  const hasOthers = useAppSelector(state => state.accounts.result.current.length > 0)
  const none = useIsBarredFromAccounts('current') ? 'load.notPermitted' : 'empty.accounts.current'
  const messageId = hasOthers ? 'empty.accounts.unsuitable' : none
  return <EmptyState titleId="accountSelection.title" messageId={messageId} icon="current-account" />
}
