import { usePermissions } from '@/features/access/session/PermissionGate'
import { useAppSelector } from '@/reducers/hooks'
import { getCardType } from '../selectors'
import type { StoredCard } from '../types'
import { filterAvailableOperations } from './availableOperations'

export function useAvailableOperations(card: StoredCard) {
  const permissions = usePermissions()
  const config = useAppSelector(state => state.system.config)
  const cardType = useAppSelector(state => getCardType(state, card.number))
  return cardType ? filterAvailableOperations(card, cardType, permissions, config) : []
}
