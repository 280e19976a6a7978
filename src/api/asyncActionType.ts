export type AsyncActionType = Record<'DEFAULT' | 'PENDING' | 'FULFILLED' | 'REJECTED', string>

/** The type of a request action and the three types under which the chain reports on it. */
export const asyncActionType = (base: string): AsyncActionType => ({
  DEFAULT: base,
  PENDING: `${base}_PENDING`,
  FULFILLED: `${base}_FULFILLED`,
  REJECTED: `${base}_REJECTED`,
})
