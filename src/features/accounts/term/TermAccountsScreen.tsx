/*
 * Lists the term accounts with their movements and puts under each one its terms and the
 * operations it allows. The shared movements container decides which account is drawn and hands
 * back its number, from which the block is built here. Pressing an operation opens the operations
 * stack with the deposit's record as a param.
 */
import { Permissions } from '@/api/Permissions'
import { usePermissions } from '@/features/access/session/PermissionGate'
import AccountMovementsContainer from '@/features/accounts/movements/AccountMovementsContainer'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppSelector } from '@/reducers/hooks'
import EmptyState from '@/ui/screen/EmptyState'
import { getAccountsOfType } from '../selectors'
import type { TermOperationType } from './params'
import TermSubsection from './TermSubsection'

export default function DTermAccounts() {
  const { navigate } = useNavigation()
  const { accountType } = useParams<'TermAccountsMovements'>()
  const permissions = usePermissions()
  const deposits = useAppSelector(state => getAccountsOfType(state, accountType))
  usePreload('TermAccountsDetails', 'TermAccountsOperations')

  // Looks the full record up by number, because the terms and the two flags are read from it. An
  // operation is offered when both the deposit's own flag and the customer's permission allow it.
  // A number that isn't in the list gets no block.
  function termBlock(accountNumber: string) {
    const termAccount = deposits.find(({ number }) => number === accountNumber)
    if (!termAccount) return null
    const start = (operationType: TermOperationType) =>
      navigate('TermAccountsOperations', { operationType, termAccount, accountType })
    return (
      <TermSubsection
        data={termAccount}
        canReinforce={termAccount.canReinforce && permissions.includes(Permissions.ReinforceTermAccount)}
        canMobilize={termAccount.canMobilize && permissions.includes(Permissions.MobilizeTermAccount)}
        reinforceAction={() => start('reinforce')}
        mobilizeAction={() => start('mobilize')}
      />
    )
  }

  return (
    <AccountMovementsContainer
      accountType={accountType}
      renderSubsection={({ number }) => termBlock(number)}
      onBalancePress={() => navigate('TermAccountsDetails', { accountType })}
      empty={<EmptyState titleId="accounts.term.title" messageId="empty.accounts.term" icon="term-account" />}
    />
  )
}
