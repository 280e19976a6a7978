import { createSelector } from '@reduxjs/toolkit'
import type { CardlessCard } from '@/api/records/cardless'
import type { RootState } from '@/reducers/root'
import { denormalize } from '@/utils/normalize'

const getSlice = (state: RootState) => state.cardlessWithdrawals

export const getCardlessCards = createSelector(
  [(state: RootState) => getSlice(state).entities.cards, (state: RootState) => getSlice(state).result.cards],
  (entities, result) => denormalize({ entities, result }),
)

export const getCardlessCard = (state: RootState, cardNumber: string) => getSlice(state).entities.cards[cardNumber]

export function getCardImage(state: RootState, { imageId }: CardlessCard) {
  const { images } = getSlice(state).entities
  return images[imageId] ?? images.default
}

export const getWithdrawalAmounts = createSelector([(state: RootState) => getSlice(state).entities.amounts], amounts =>
  Object.values(amounts).sort((a, b) => a.id - b.id),
)

const getHeldOrders = createSelector(
  [
    (state: RootState) => getSlice(state).entities.withdrawals,
    (state: RootState) => getSlice(state).result.withdrawals,
  ],
  (entities, result) => denormalize({ entities, result }),
)

/** Nothing while the orders that are held are another card's. */
export const getOrders = (state: RootState, cardNumber: string | undefined) =>
  cardNumber !== undefined && getSlice(state).withdrawalsOf?.cardNumber === cardNumber
    ? getHeldOrders(state)
    : undefined

export const getRecovery = (state: RootState, requestId: string) =>
  getSlice(state).recoveryOf === requestId ? getSlice(state).recovery : undefined

export const getClockOffset = (state: RootState) => getSlice(state).clockOffset
