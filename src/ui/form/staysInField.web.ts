import type { StaysInField } from './staysInField'

export const staysInField: StaysInField = ({ nativeEvent, currentTarget }) =>
  nativeEvent instanceof FocusEvent &&
  nativeEvent.relatedTarget instanceof Element &&
  currentTarget instanceof Element &&
  Boolean(currentTarget.parentElement?.contains(nativeEvent.relatedTarget))
