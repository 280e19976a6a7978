import { ScrollView } from 'react-native'
import type { KeyboardAwareScrollViewProps } from './keyboard'

/** A browser brings the focused field into view by itself. */
export function KeyboardAwareScrollView({ bottomOffset: _, ...props }: KeyboardAwareScrollViewProps) {
  return <ScrollView {...props} />
}
