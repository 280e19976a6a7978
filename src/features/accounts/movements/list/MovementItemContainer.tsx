import type { AccountType } from '@/api/records/accounts'
import { useAppSelector } from '@/reducers/hooks'
import { getClassification } from '../selectors'
import type { Movement } from '../types'
import MovementsListItem from './MovementsListItem'

type Props = { movement: Movement; accountType: AccountType; onPress?: () => void }

/** The row of a movement of the store, with its category looked up. */
export function DMovementItemContainer({ movement, accountType, onPress }: Props) {
  const category = useAppSelector(state => getClassification(state, movement, accountType).category)
  return <MovementsListItem item={{ ...movement, category }} onPress={onPress} />
}

export default DMovementItemContainer
