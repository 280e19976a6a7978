import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import { useLoad } from '@/ui/screen/useLoad'
import { loadSavings } from './actions'
import SavingsList from './list/SavingsList'
import { getCurrentAccountsIn } from './selectors'

/** The goals, or the invitation to set up the first. */
export default function DSavingsContainer() {
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  // Also on the way back from a form: an order whose reply was lost may have changed the goals.
  const load = useLoad(() => dispatch(loadSavings()))
  const setupCompleted = useAppSelector(state => state.savings.informations.setupCompleted)
  const hasAccount = useAppSelector(state => getCurrentAccountsIn(state).length > 0)

  const invitation = (
    <EmptyState icon="goal-account" titleId="savings.title" messageId="savings.empty.message">
      {hasAccount && <EmptyState.Link linkId="savings.empty.link" onPress={() => navigate('SavingsSetupStepOne')} />}
    </EmptyState>
  )

  return (
    <Preloader load={load} empty={!setupCompleted && invitation}>
      <SavingsList />
    </Preloader>
  )
}
