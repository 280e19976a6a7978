import type { ReactNode } from 'react'
import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import LinearGradient from '@/ui/base/LinearGradient'
import { useHeaderHeight } from '@/ui/screen/headerHeight'

type Props = {
  backgroundType?: 'gradient' | 'solid'
  /** Drawn on the gradient only. */
  backgroundComponent?: ReactNode
  children: ReactNode
}

/** The background of a details screen. Its children start below the header that floats over it. */
export function DAccountDetailsWrapper({ backgroundType, backgroundComponent, children, theme }: Themed<Props>) {
  const page = { flex: 1, paddingTop: useHeaderHeight() }
  return backgroundType === 'solid' ? (
    <View style={[page, { backgroundColor: theme.color('dark') }]}>{children}</View>
  ) : (
    <LinearGradient backgroundComponent={backgroundComponent} style={page}>
      {children}
    </LinearGradient>
  )
}
DAccountDetailsWrapper.displayName = 'Account.Details.Wrapper'

export default inject(DAccountDetailsWrapper)
