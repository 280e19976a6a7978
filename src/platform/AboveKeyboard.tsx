import { type ReactNode, useLayoutEffect, useMemo, useState } from 'react'
import { Keyboard, type KeyboardEvent, type StyleProp, View, type ViewStyle } from 'react-native'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'

export type AboveKeyboardProps = { style?: StyleProp<ViewStyle>; children: ReactNode }

/**
 * Leaves the keyboard its room. It must reach from the upper to the lower end of the screen.
 * React Native's own view for this takes no notice of a keyboard that is up already.
 */
export function AboveKeyboard({ style, children }: AboveKeyboardProps) {
  const [height, setHeight] = useState(0)
  const [keyboardTop, setKeyboardTop] = useState(() => Keyboard.metrics()?.screenY)

  useLayoutEffect(() => {
    let latest = Keyboard.metrics()?.screenY
    const follow = (isUp: boolean) => (event: KeyboardEvent) => {
      const top = isUp ? event.endCoordinates.screenY : undefined
      // An animation for which nothing changes here would seize upon the next change anywhere.
      if (top === latest) return
      latest = top
      Keyboard.scheduleLayoutAnimation(event)
      setKeyboardTop(top)
    }
    // Android tells only when it is done. So does an iPhone of a keyboard that was on its way at the start.
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', follow(true)),
      Keyboard.addListener('keyboardDidShow', follow(true)),
      Keyboard.addListener('keyboardWillHide', follow(false)),
      Keyboard.addListener('keyboardDidHide', follow(false)),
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
