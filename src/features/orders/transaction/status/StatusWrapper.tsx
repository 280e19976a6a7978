/*
 * Stacks the result, the details and the action bar in a column that fills the screen, with the
 * same gap between them.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'

type Props = { result: ReactNode; details?: ReactNode; actionBar?: ReactNode }

/** The body of a status screen: a `StatusResult`, its `StatusDetails` and a `StatusActionBar`. */
export default function StatusWrapper({ result, details, actionBar }: Props) {
  return (
    <View style={styles.wrapper}>
      {result}
      <View style={styles.details}>{details}</View>
      {actionBar}
    </View>
  )
}

/**
 * The details take the height that is left, even when empty, which keeps the action bar at the
 * bottom.
 */
const styles = StyleSheet.create({
  wrapper: { flex: 1, rowGap: spacings.md, marginHorizontal: spacings.md, marginBottom: spacings.md },
  details: { flex: 1 },
})
