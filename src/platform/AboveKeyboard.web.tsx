import { View } from 'react-native'
import type { AboveKeyboardProps } from './AboveKeyboard'

/** A browser makes its page smaller, or moves the focused field into view. */
export const AboveKeyboard = (props: AboveKeyboardProps) => <View {...props} />
