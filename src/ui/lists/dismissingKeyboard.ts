import { Keyboard, type ScrollViewProps } from 'react-native'

type OnScroll = NonNullable<ScrollViewProps['onScroll']>

/** The props of a list that puts the keyboard away when it is scrolled, and whose rows take a press while it is up. */
export function dismissingKeyboard(onScroll: OnScroll | undefined) {
  const scroll: OnScroll = event => {
    // A browser tells of the last scroll late: a list that the next screen has covered by then has no height any more.
    if (event.nativeEvent.layoutMeasurement.height !== 0) Keyboard.dismiss()
    onScroll?.(event)
  }
  return { onScroll: scroll, scrollEventThrottle: 16, keyboardShouldPersistTaps: 'handled' } as const
}
