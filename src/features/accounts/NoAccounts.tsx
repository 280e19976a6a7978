import EmptyState from '@/ui/screen/EmptyState'

/** For who has no current account, in place of what needs one. */
export default function NoAccounts() {
  return <EmptyState titleId="accountSelection.title" messageId="empty.accounts.current" icon="current-account" />
}
