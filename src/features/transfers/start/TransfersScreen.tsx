/*
 * Opens the transfers feature: it loads the accounts, then shows the header and the first step.
 * The first current account decides whether there is anything to pay from; without one, an empty
 * state is handed to the preloader.
 */
import { getAccounts } from '@/features/accounts/actions'
import { getAccountsOfType } from '@/features/accounts/selectors'
import { useAccountsLoad } from '@/features/accounts/useAccountsLoad'
import HexagonPattern from '@/icons/HexagonPattern'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import TransfersHeader from './TransfersHeader'
import TransfersStepZero from './TransfersStepZero'

export default function DTransfersContainer() {
  const dispatch = useAppDispatch()
  // Undefined when the customer has no current account, which is what brings in the empty state
  // below.
  const [account] = useAppSelector(state => getAccountsOfType(state, 'current'))
  const { load } = useAccountsLoad(account, () => dispatch(getAccounts()))
  // Names the screens that can follow this step, ahead of any navigation to them.
  usePreload('TransfersInternalStepOne', 'TransfersBeneficiaries', 'TransfersFrequentOperations')

  return (
    <Preloader
      load={load}
      empty={!account && <EmptyState titleId="transfers.title" messageId="empty.transfers" icon="transfer" />}
    >
      <TransfersHeader backgroundComponent={<HexagonPattern type="header" />} />
      {load.hasLoaded && <TransfersStepZero />}
    </Preloader>
  )
}
