import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { hasLargeText, StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'

type Props = {
  /** Stands at the end of the line, whole: an amount, a badge, a button. */
  beside?: ReactNode
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A text and what belongs to it. Large text that leaves no room for both puts that below, and cuts neither. */
export default function Line({ beside, children, style }: Props) {
  const wraps = hasLargeText()
  return (
    <View style={[styles.line, wraps && styles.wrapping, style]}>
      <View style={wraps ? styles.whole : beside ? styles.rest : styles.fill}>{children}</View>
      {beside ? <View style={styles.beside}>{beside}</View> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  wrapping: { flexWrap: 'wrap', alignContent: 'center', rowGap: spacings.xxs },
  fill: { flex: 1 },
  rest: { flexGrow: 1, flexShrink: 1 },
  // What may also shrink gets no width of its own from a phone's layout, which then never wraps.
  whole: { flexGrow: 1, maxWidth: '100%' },
  beside: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs, marginLeft: 'auto' },
})
