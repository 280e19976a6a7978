import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'

/** The margins and gaps of a step's fields. Banners, amounts and optional sections bring their own. */
export default function Fields({ children }: { children: ReactNode }) {
  return <View style={styles.fields}>{children}</View>
}

const styles = StyleSheet.create({
  fields: { rowGap: spacings.xs, paddingHorizontal: spacings.md, paddingVertical: spacings.sm },
})
