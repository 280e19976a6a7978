import { type ComponentType, type ReactNode, useEffect, useRef } from 'react'
import { Keyboard, type ScrollViewProps } from 'react-native'
import {
  KeyboardAwareScrollView as AwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardProvider as Provider,
} from 'react-native-keyboard-controller'

export type KeyboardAwareScrollViewProps = ScrollViewProps & {
  /** The room kept between the focused field and the keyboard. */
  bottomOffset: number
}

/** Stands once around the whole application. */
export const KeyboardProvider: ComponentType<{ children: ReactNode }> = Provider

/** Keeps the focused field above the keyboard, and returns to the top when the keyboard closes. */
export function KeyboardAwareScrollView(props: KeyboardAwareScrollViewProps) {
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null)

  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => scrollView.current?.scrollTo({ x: 0, y: 0 }))
    return () => subscription.remove()
  }, [])

  return <AwareScrollView ref={scrollView} {...props} />
}
