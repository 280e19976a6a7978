import { type ReactNode, useLayoutEffect, useMemo, useState } from 'react'
import { Keyboard, type KeyboardEvent, Platform, type StyleProp, View, type ViewStyle } from 'react-native'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'

export type AboveKeyboardProps = { style?: StyleProp<ViewStyle>; children: ReactNode }

// Android tells only when it is done.
const [shows, hides] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const)

/**
 * Leaves the keyboard its room. It must reach from the upper to the lower end of the screen.
 * React Native's own view for this takes no notice of a keyboard that is up already.
 */
export function AboveKeyboard({ style, children }: AboveKeyboardProps) {
  const [height, setHeight] = useState(0)
  const [keyboardTop, setKeyboardTop] = useState(() => Keyboard.metrics()?.screenY)

  useLayoutEffect(() => {
    const follow = (isUp: boolean) => (event: KeyboardEvent) => {
      Keyboard.scheduleLayoutAnimation(event)
      setKeyboardTop(isUp ? event.endCoordinates.screenY : undefined)
    }
    const subscriptions = [
      Keyboard.addListener(shows, follow(true)),
      Keyboard.addListener(hides, follow(false)),
      // One that was on its way out at the start has announced that already.
      Keyboard.addListener('keyboardDidHide', () => setKeyboardTop(undefined)),
    ]
    return () => subscriptions.forEach(subscription => void subscription.remove())
  }, [])

  const covered = keyboardTop ? Math.max(0, height - keyboardTop) : 0
  const insets = useSafeAreaInsets()
  // The keyboard lies over the system's lower bar, too.
  const left = useMemo(() => (covered ? { ...insets, bottom: 0 } : insets), [insets, covered])

  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[style, { paddingBottom: covered }]}
    >
      <SafeAreaInsetsContext value={left}>{children}</SafeAreaInsetsContext>
    </View>
  )
}
