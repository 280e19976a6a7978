import { type ReactNode, useMemo } from 'react'
import { View } from 'react-native'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'

type Props = { children: ReactNode }

/** Keeps its children clear of the system's lower bar. Of several inside each other, only the outermost makes room. */
export function BottomInset({ children }: Props) {
  return (
    <View style={{ flex: 1, marginBottom: useSafeAreaInsets().bottom }}>
      <NoBottomInset>{children}</NoBottomInset>
    </View>
  )
}

/** For what stands above something that has made the room already. */
export function NoBottomInset({ children }: Props) {
  const insets = useSafeAreaInsets()
  const rest = useMemo(() => ({ ...insets, bottom: 0 }), [insets])
  return <SafeAreaInsetsContext value={rest}>{children}</SafeAreaInsetsContext>
}
