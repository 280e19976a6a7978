import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react'
import { Keyboard, type ScrollViewProps, StyleSheet, View } from 'react-native'
import {
  KeyboardAwareScrollView as AwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardContext,
  KeyboardProvider,
  useKeyboardContext,
} from 'react-native-keyboard-controller'
import { type KeyboardTracker, useTrackedKeyboard } from './KeyboardProvider'

export type Scrollable = { scrollTo: (place: { y: number }) => void }

export type KeyboardAwareScrollViewProps = ScrollViewProps & {
  ref?: Ref<Scrollable>
  /** The room kept between the focused field and the keyboard. */
  bottomOffset: number
}

/** Keeps the focused field above the keyboard, and returns to the top when the keyboard closes. */
export function KeyboardAwareScrollView({ ref, ...props }: KeyboardAwareScrollViewProps) {
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null)
  const keyboard = useTrackedKeyboard(Tracker)
  useImperativeHandle(ref, () => ({ scrollTo: place => scrollView.current?.scrollTo(place) }), [])

  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => scrollView.current?.scrollTo({ x: 0, y: 0 }))
    return () => subscription.remove()
  }, [])

  // It subscribes to the keyboard only once, when it mounts.
  if (!keyboard) return null
  return (
    <KeyboardContext value={keyboard}>
      <AwareScrollView ref={scrollView} {...props} />
    </KeyboardContext>
  )
}

const Tracker: KeyboardTracker = ({ onReady }) => (
  <View style={styles.unseen}>
    {/* Preloading borrows the focus, which a field of the first form may just have taken. */}
    <KeyboardProvider preload={false}>
      <Report onReady={onReady} />
    </KeyboardProvider>
  </View>
)

function Report({ onReady }: ComponentProps<KeyboardTracker>) {
  const keyboard = useKeyboardContext()
  useLayoutEffect(() => onReady(keyboard), [onReady, keyboard])
  return null
}

const styles = StyleSheet.create({ unseen: { position: 'absolute', width: 0, height: 0 } })
