import { type ReactNode, useMemo } from 'react'
import { View } from 'react-native'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'

/** Keeps its children clear of the system's lower bar. Of several inside each other, only the outermost makes room. */
export function BottomInset({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets()
  const rest = useMemo(() => ({ ...insets, bottom: 0 }), [insets])
  return (
    <View style={{ flex: 1, marginBottom: insets.bottom }}>
      <SafeAreaInsetsContext value={rest}>{children}</SafeAreaInsetsContext>
    </View>
  )
}
