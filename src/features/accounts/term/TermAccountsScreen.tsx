import { Permissions } from '@/api/Permissions'
import type { TermAccount } from '@/api/records/accounts'
import { usePermissions } from '@/features/access/session/PermissionGate'
import AccountMovementsContainer from '@/features/accounts/movements/AccountMovementsContainer'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import EmptyState from '@/ui/screen/EmptyState'
import type { TermOperationType } from './TermAccountsOperations'
import TermSubsection from './TermSubsection'

export default function DTermAccounts() {
  const { navigate } = useNavigation()
  const { accountType } = useParams<'TermAccountsMovements'>()
  const permissions = usePermissions()
  usePreload('TermAccountsDetails', 'TermAccountsOperations')

  function termBlock(termAccount: TermAccount) {
    const start = (operationType: TermOperationType) =>
      navigate('TermAccountsOperations', { operationType, termAccount, accountType })
    return (
      <TermSubsection
        data={termAccount}
        contrast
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
      // The list's records are deposits; this tells the compiler so.
      renderSubsection={account => 'maturityDate' in account && 'balance' in account && termBlock(account)}
      onBalancePress={() => navigate('TermAccountsDetails', { accountType })}
      empty={<EmptyState titleId="accounts.term.title" messageId="empty.accounts.term" icon="term-account" />}
    />
  )
}
