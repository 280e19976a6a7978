/*
 * Connects the shared movements view to the routes of the current accounts, passing the preset
 * account type on to the details when the balance is pressed.
 */
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import AccountMovementsContainer from './movements/AccountMovementsContainer'
import NoAccounts from './NoAccounts'

/** The current accounts with their movements. */
export function DOrderAccountMovements() {
  const { navigate } = useNavigation()
  const { accountType } = useParams<'OrderAccountsMovements'>()
  // The details screen is loaded lazily, so it is asked for before the press that leads to it.
  usePreload('OrderAccountsDetails')

  return (
    <AccountMovementsContainer
      hasSearch
      accountType={accountType}
      onBalancePress={() => navigate('OrderAccountsDetails', { accountType })}
      empty={<NoAccounts />}
    />
  )
}

export default DOrderAccountMovements
