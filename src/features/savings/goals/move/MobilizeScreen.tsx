import { useAppDispatch } from '@/reducers/hooks'
import { mobilizeSaving } from '../actions'
import AmountStep from './AmountStep'

export default function DSavingsMobilizeStepOneContainer() {
  const dispatch = useAppDispatch()
  return (
    <AmountStep
      flow="mobilize"
      onSubmit={params => {
        const body = { id: params.saving.id, value: params.amount, destinationAccount: params.account.number }
        return dispatch(mobilizeSaving(body, { summary: { routeName: 'SavingsMobilizeSummary', params } }))
      }}
    />
  )
}
