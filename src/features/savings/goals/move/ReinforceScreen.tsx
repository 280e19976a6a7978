import { useAppDispatch } from '@/reducers/hooks'
import { reinforceSaving } from '../actions'
import AmountStep from './AmountStep'

export default function DSavingsReinforceStepOneContainer() {
  const dispatch = useAppDispatch()
  return (
    <AmountStep
      flow="reinforce"
      onSubmit={params => {
        const body = { id: params.saving.id, value: params.amount, originAccount: params.account.number }
        return dispatch(reinforceSaving(body, { summary: { routeName: 'SavingsReinforceSummary', params } }))
      }}
    />
  )
}
