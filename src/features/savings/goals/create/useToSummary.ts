import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import { createSaving } from '../actions'
import type { SavingsCreationParams } from '../params'

/** From a new goal's last step. One that starts with some money is ordered now, and its summary confirms the order. */
export function useToSummary() {
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  return (params: SavingsCreationParams) => {
    const { plan, ...goal } = params
    if (!goal.initialAmount) return navigate('SavingsSummary', params)
    return dispatch(createSaving({ ...goal, ...plan }, { summary: { routeName: 'SavingsSummary', params } }, true))
  }
}
