import { createAction } from '@reduxjs/toolkit'

/** Ends a session's data at logout. */
export const clear = createAction('CLEAR')

/** Follows `CLEAR` and empties the slices that outlive it but would show one customer's data to the next. */
export const clearCustomerData = createAction('CLEAR_CUSTOMER_DATA')
