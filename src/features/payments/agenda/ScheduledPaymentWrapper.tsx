import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import HexagonPattern from '@/icons/HexagonPattern'
import { inject, type Themed } from '@/theme/inject'
import LinearGradient from '@/ui/base/LinearGradient'

type Props = {
  /** Lies over the top of the children. */
  header: ReactNode
  /** Gets the colour for the list's ground. */
  children: (backgroundColor: string) => ReactNode
}

export function DScheduledPaymentWrapper({ header, children, theme }: Themed<Props>) {
  return (
    <LinearGradient backgroundComponent={<HexagonPattern />} style={styles.fill}>
      <View style={styles.header}>{header}</View>
      {children(theme.color('primary', 'lighter'))}
    </LinearGradient>
  )
}
DScheduledPaymentWrapper.displayName = 'ScheduledPayment.Wrapper'

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 },
})

export default inject(DScheduledPaymentWrapper)
