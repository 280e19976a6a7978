/*
 * Puts a small caption above a stage that holds the sample, and picks the stage's background and
 * padding from the flags.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { spacings } from '@/theme/spacings'
import LinearGradient from '@/ui/base/LinearGradient'
import Text from '@/ui/base/Text'

type Props = {
  label: string
  /** Side by side, wrapping. */
  row?: boolean
  /** On the edition's gradient. */
  gradient?: boolean
  /** From edge to edge, for samples that bring their own margins. */
  flush?: boolean
  /**
   * Applied last to the stage, so it overrides the gap, padding and direction set by the flags.
   */
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A labelled sample. */
export default function Specimen({ label, row, gradient, flush, style, children }: Props) {
  // The capital letter matters: JSX would take a lower-case name for a built-in element.
  const Stage = gradient ? LinearGradient : View
  return (
    <View style={styles.specimen}>
      <Text type="caption" color="dark-light" style={styles.label}>
        {label}
      </Text>
      <Stage style={[styles.stage, row && styles.row, !flush && (gradient ? styles.padded : styles.inset), style]}>
        {children}
      </Stage>
    </View>
  )
}

/**
 * A gradient stage is padded on four sides because its edges are visible; a plain one needs side
 * margins alone, in line with the label. With `flush` neither applies.
 */
const styles = StyleSheet.create({
  specimen: { marginTop: spacings.md },
  label: { marginHorizontal: spacings.md, marginBottom: 12, textTransform: 'uppercase', letterSpacing: 0.8 },
  stage: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  inset: { paddingHorizontal: spacings.md },
  padded: { padding: spacings.md },
})
