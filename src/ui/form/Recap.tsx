import type { ReactNode } from 'react'
import { View } from 'react-native'
import { hasLargeText, StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Banner from '@/ui/base/Banner'
import Text from '@/ui/base/Text'
import FormGroup from './FormGroup'

/** The banner that repeats what the earlier steps of a wizard have settled. A summary has it without its grey. */
export function Recap({ transparent, children }: { transparent?: boolean; children: ReactNode }) {
  return (
    <Banner transparent={transparent} style={styles.rows}>
      {children}
    </Banner>
  )
}

type RowProps = {
  label: string
  /** Without one there is no row. */
  value: string | undefined
  /** At the other end of the value's line. */
  beside?: ReactNode
  align?: 'right'
  bold?: boolean
  testID?: string
}

export function RecapRow({ label, value, beside, align, bold, testID }: RowProps) {
  if (!value) return null
  return (
    <FormGroup label={label} alignLabel={align} last style={styles.cell}>
      <View style={styles.line}>
        <Text type={bold ? 'bodybold' : 'callout'} align={align} numberOfLines={0} testID={testID} style={styles.cell}>
          {value}
        </Text>
        {beside}
      </View>
    </FormGroup>
  )
}

/** Rows side by side, or one below the other where their text is too large for that. */
export const RecapColumns = ({ children }: { children: ReactNode }) => (
  <View style={[styles.columns, hasLargeText() && styles.wrapping]}>{children}</View>
)

const styles = StyleSheet.create({
  rows: { rowGap: spacings.sm },
  columns: { flexDirection: 'row', columnGap: spacings.sm },
  wrapping: { flexWrap: 'wrap', rowGap: spacings.sm },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  cell: { flexGrow: 1, flexShrink: 1 },
})
