import { getAccounts } from '@/features/accounts/actions'
import { getAccountsIds } from '@/features/accounts/selectors'
import HexagonPattern from '@/icons/HexagonPattern'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import { type Load, useLoad } from '@/ui/screen/useLoad'
import TransfersHeader from './TransfersHeader'
import TransfersStepZero from './TransfersStepZero'

export default function DTransfersContainer() {
  const dispatch = useAppDispatch()
  const hasAccounts = useAppSelector(state => getAccountsIds(state, 'current').length > 0)
  // Once is enough, unless a load that failed elsewhere has emptied the list since.
  const load: Load = useLoad(() => (load.hasLoaded && hasAccounts ? undefined : dispatch(getAccounts())))
  usePreload('TransfersInternalStepOne', 'TransfersBeneficiaries', 'TransfersFrequentOperations')

  return (
    <Preloader
      load={load}
      empty={!hasAccounts && <EmptyState titleId="transfers.title" messageId="empty.transfers" icon="transfer" />}
    >
      <TransfersHeader backgroundComponent={<HexagonPattern type="header" />} />
      {load.hasLoaded && <TransfersStepZero />}
    </Preloader>
  )
}
