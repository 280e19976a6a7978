import { useAppDispatch } from '@/reducers/hooks'
import { terminateSavingToAccount } from '../actions'
import AmountStep from './AmountStep'

export default function DSavingsFinishStepOneContainer() {
  const dispatch = useAppDispatch()
  return (
    <AmountStep
      flow="finish"
      onSubmit={params => {
        const body = { originId: params.saving.id, destinationAccount: params.account.number }
        return dispatch(
          terminateSavingToAccount(body, { summary: { routeName: 'SavingsFinishSummaryContainer', params } }),
        )
      }}
    />
  )
}
