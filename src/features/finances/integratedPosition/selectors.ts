/*
 * Reads the position from the store for the screens. The selectors that build arrays are memoised,
 * so that an unchanged position doesn't count as a new result and cause a render.
 */
import { createSelector } from '@reduxjs/toolkit'
import type { PatrimonyType } from '@/api/records/patrimony'
import type { RootState } from '@/reducers/root'
import { denormalize } from '@/utils/normalize'

const getPosition = (state: RootState) => state.integratedPosition

export const getOfficialCurrency = (state: RootState) =>
  getPosition(state).entities.reports.assets?.total?.official?.currency

/**
 * False both before a reply and for a report without groups.
 */
export const getHasOtherTab = (state: RootState) => Boolean(getPosition(state).entities.reports.other?.items.length)

/** Of the types that have one, in the bank's order. */
export const getTotals = createSelector([getPosition], ({ result, entities }) =>
  result.flatMap(type => {
    const total = entities.reports[type]?.total
    return total ? [{ ...total, type }] : []
  }),
)

/**
 * The type is an argument of the selector, so it is part of what the result is remembered by. A
 * type without a report gives no groups.
 */
export const getGroups = createSelector(
  [getPosition, (_: RootState, type: PatrimonyType) => type],
  ({ entities }, type) => denormalize({ entities: entities.items, result: entities.reports[type]?.items ?? [] }),
)
