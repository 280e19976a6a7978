import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import LinearGradient from '@/ui/base/LinearGradient'

type Props = {
  /** Gets the colour for the list that scrolls under the carousel. */
  children: (body: { backgroundColor: string }) => ReactNode
  backgroundComponent?: ReactNode
}

export function DAccountWrapper({ children, backgroundComponent, theme }: Themed<Props>) {
  return (
    <LinearGradient backgroundComponent={backgroundComponent} style={styles.fill}>
      {children({ backgroundColor: theme.color('primary', 'lighter') })}
    </LinearGradient>
  )
}
DAccountWrapper.displayName = 'Account.Wrapper'

const styles = StyleSheet.create({ fill: { flex: 1 } })

export default inject(DAccountWrapper)
