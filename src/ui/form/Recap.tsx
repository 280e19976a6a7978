import { Children, isValidElement, type ReactNode } from 'react'
import { View } from 'react-native'
import { hasLargeText, StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Banner from '@/ui/base/Banner'
import TextGroup, { type TextGroupProps } from './TextGroup'

/** The banner that repeats what the earlier steps of a wizard have settled. A summary has it without its grey. */
export function Recap({ transparent, children }: { transparent?: boolean; children: ReactNode }) {
  return (
    <Banner transparent={transparent} style={styles.rows}>
      {children}
    </Banner>
  )
}

/** Without a value there is no row. */
export const RecapRow = (row: TextGroupProps) => (row.value ? <TextGroup {...row} last /> : null)

const FIGURE = /^[-\d][\d\s.,/%]*([A-Z]{3})?$/

/** An amount, a date or a number, of which a part alone would say something else. */
const isFigure = (value: string) => FIGURE.test(value)

const valueIn = (row: ReactNode) => (isValidElement<Partial<TextGroupProps>>(row) && row.props.value) || ''

/** The characters of two figures that stand side by side on the narrowest phone, however long their labels are. */
const ROOM = 24

/**
 * Rows side by side, or one below the other where their text is too large for that, or their figures too long. A text
 * makes room for a figure.
 */
export function RecapColumns({ children }: { children: ReactNode }) {
  const values = Children.toArray(children).map(valueIn)
  const hasText = !values.every(isFigure)
  const mayWrap = hasLargeText() || (!hasText && values.join('').length > ROOM)
  return (
    <View style={[styles.columns, mayWrap && styles.wrapping]}>
      {Children.map(
        children,
        row => row && <View style={[styles.column, hasText && isFigure(valueIn(row)) && styles.whole]}>{row}</View>,
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  rows: { rowGap: spacings.sm },
  columns: { flexDirection: 'row', columnGap: spacings.sm },
  wrapping: { flexWrap: 'wrap', rowGap: spacings.sm },
  // In a browser no column is narrower than its longest word. A phone's layout doesn't know words, and breaks them.
  column: { flexGrow: 1, flexShrink: 1, minWidth: 'auto', maxWidth: '100%' },
  whole: { flexShrink: 0 },
})
