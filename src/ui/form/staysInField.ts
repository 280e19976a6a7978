import type { TextInputProps } from 'react-native'

type BlurEvent = Parameters<NonNullable<TextInputProps['onBlur']>>[0]

/** Whether the focus goes on to a neighbour in the same field, as the Tab key leads from a text to the buttons beside it. */
export type StaysInField = (event: BlurEvent) => boolean

/** A phone's blur doesn't tell. The neighbour's own focus follows it. */
export const staysInField: StaysInField = () => false
