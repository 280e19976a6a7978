export type AsyncActionType = Record<'DEFAULT' | 'PENDING' | 'FULFILLED' | 'REJECTED', string>

/** The type of a request action and the three types under which the chain reports on it. */
export const asyncActionType = (base: string): AsyncActionType => ({
  DEFAULT: base,
  PENDING: `${base}_PENDING`,
  FULFILLED: `${base}_FULFILLED`,
  REJECTED: `${base}_REJECTED`,
})

/** Matches how requests of these types end, well or badly. */
export const isOutcomeOf =
  <Payload>(...families: AsyncActionType[]) =>
  (action: { type: string }): action is { type: string; payload?: Payload } =>
    families.some(({ FULFILLED, REJECTED }) => action.type === FULFILLED || action.type === REJECTED)
