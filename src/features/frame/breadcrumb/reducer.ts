/*
 * Keeps the trail as an array with the deepest level last, to be set whole, extended or shortened
 * at that end.
 */
import { createReducer, type PayloadAction } from '@reduxjs/toolkit'

type Level = Record<string, unknown>

export const BREADCRUMB = {
  SET: 'BREADCRUMB_SET',
  // Spelt as the bank's web front-end spells it.
  ADD_LEVEL: 'BREACRUMB_ADD_LEVEL',
  REMOVE_LEVEL: 'BREADCRUMB_REMOVE_LEVEL',
}

/**
 * Removing a level from an empty trail leaves it empty, as `slice` then has nothing to cut.
 */
export const breadcrumbReducer = createReducer<Level[]>([], builder => {
  builder
    .addCase(BREADCRUMB.SET, (_, { payload }: PayloadAction<Level[]>) => [...payload])
    .addCase(BREADCRUMB.ADD_LEVEL, (trail, { payload }: PayloadAction<Level>) => [...trail, payload])
    .addCase(BREADCRUMB.REMOVE_LEVEL, trail => trail.slice(0, -1))
})
