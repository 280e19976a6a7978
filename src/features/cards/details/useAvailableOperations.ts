import type { CardType } from '@/api/records/cards'
import { usePermissions } from '@/features/access/session/PermissionGate'
import { useAppSelector } from '@/reducers/hooks'
import type { StoredCard } from '../types'
import { filterAvailableOperations } from './availableOperations'

export function useAvailableOperations(card: StoredCard, cardType: CardType) {
  const permissions = usePermissions()
  const config = useAppSelector(state => state.system.config)
  return filterAvailableOperations(card, cardType, permissions, config)
}
