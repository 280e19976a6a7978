import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import EmptyState from '@/ui/screen/EmptyState'
import AccountMovementsContainer from './movements/AccountMovementsContainer'

/** The current accounts with their movements. */
export function DOrderAccountMovements() {
  const { navigate } = useNavigation()
  const { accountType } = useParams<'OrderAccountsMovements'>()
  usePreload('OrderAccountsDetails')

  return (
    <AccountMovementsContainer
      hasSearch
      accountType={accountType}
      onBalancePress={() => navigate('OrderAccountsDetails', { accountType })}
      empty={<EmptyState titleId="accountSelection.title" messageId="empty.accounts.current" icon="current-account" />}
    />
  )
}

export default DOrderAccountMovements
