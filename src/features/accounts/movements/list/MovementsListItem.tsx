import { useIntl } from 'react-intl'
import type { AccountMovement } from '@/api/records/movements'
import { formatListedAmount } from '@/utils/formatters'
import { movementTypeLabel } from '../movementTypeLabel'
import MovementsListItemCard from './MovementsListItemCard'

type Item = Pick<AccountMovement, 'id' | 'type' | 'description' | 'date' | 'amount' | 'beneficiary'> & {
  category?: { name: string }
}

export function DMovementsListItem({ item, onPress }: { item: Item; onPress?: () => void }) {
  const intl = useIntl()
  const type = item.type?.toUpperCase()
  return (
    <MovementsListItemCard
      id={item.id}
      type={movementTypeLabel(item.type, intl)}
      description={item.description}
      date={item.date}
      amount={formatListedAmount(item.amount, intl)}
      isCredit={item.amount > 0}
      isTransfer={type === 'TRANSFER'}
      isATM={type === 'ATM'}
      category={item.category?.name}
      beneficiary={item.beneficiary}
      onPress={onPress}
    />
  )
}
DMovementsListItem.displayName = 'Movement.List.Item'

export default DMovementsListItem
