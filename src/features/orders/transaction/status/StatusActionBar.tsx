import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** What can be done with a result, such as sharing its receipt or saving the operation. */
export default function StatusActionBar({ children }: { children: ReactNode }) {
  return <View style={styles.bar}>{children}</View>
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-around' },
})
