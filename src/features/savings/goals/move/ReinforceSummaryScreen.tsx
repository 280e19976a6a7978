import { useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import { savingTransfers } from '../actions'
import MoveSummary from './MoveSummary'

export default function DSavingsReinforceSummaryContainer() {
  const dispatch = useAppDispatch()
  const move = useParams<'SavingsReinforceSummary'>()
  const { saving, otherSaving, amount } = move
  const transfer = otherSaving && (() => dispatch(savingTransfers(otherSaving.id, saving.id, amount, 'reinforce')))
  return <MoveSummary flow="reinforce" move={move} onSubmit={transfer} />
}
