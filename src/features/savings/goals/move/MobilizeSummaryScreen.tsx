import { useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import { savingTransfers } from '../actions'
import MoveSummary from './MoveSummary'

export default function DSavingsMobilizeSummaryContainer() {
  const dispatch = useAppDispatch()
  const move = useParams<'SavingsMobilizeSummary'>()
  const { saving, otherSaving, amount } = move
  const transfer = otherSaving && (() => dispatch(savingTransfers(saving.id, otherSaving.id, amount)))
  return <MoveSummary flow="mobilize" move={move} onSubmit={transfer} />
}
