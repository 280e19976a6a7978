import { useAppSelector } from '@/reducers/hooks'
import EmptyState from '@/ui/screen/EmptyState'

/** For who has no current account, or none in the right currency, in place of what needs one. */
export default function NoAccounts() {
  const hasOthers = useAppSelector(state => state.accounts.result.current.length > 0)
  const messageId = hasOthers ? 'empty.accounts.unsuitable' : 'empty.accounts.current'
  return <EmptyState titleId="accountSelection.title" messageId={messageId} icon="current-account" />
}
