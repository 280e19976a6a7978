import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'

export default function Section({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.section, style]}>{children}</View>
}

const styles = StyleSheet.create({ section: { marginBottom: spacings.md } })
