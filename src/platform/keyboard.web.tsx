import { type ComponentType, Fragment, type ReactNode } from 'react'
import { ScrollView } from 'react-native'
import type { KeyboardAwareScrollViewProps } from './keyboard'

export const KeyboardProvider: ComponentType<{ children: ReactNode }> = Fragment

/** A browser brings the focused field into view by itself. */
export function KeyboardAwareScrollView({ bottomOffset: _, ...props }: KeyboardAwareScrollViewProps) {
  return <ScrollView {...props} />
}
