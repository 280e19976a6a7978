import { createAction, createReducer } from '@reduxjs/toolkit'

/** Ends a session's data at logout. */
export const clear = createAction('CLEAR')

/** Follows `CLEAR` and empties the slices that outlive it but would show one customer's data to the next. */
export const clearCustomerData = createAction('CLEAR_CUSTOMER_DATA')

/** The slice of a feature that is not built yet. It holds nothing, and says which action empties it. */
export const placeholderSlice = (emptiedBy?: typeof clear | typeof clearCustomerData) =>
  createReducer({}, builder => {
    if (emptiedBy) builder.addCase(emptiedBy.type, () => ({}))
  })
