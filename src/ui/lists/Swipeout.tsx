import { type ReactNode, useRef, useState } from 'react'
import { type ScrollViewInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { SnapScroll } from './snap/SnapScroll'

export type SwipeButton = { backgroundColor: string; component: ReactNode }

type Props = {
  leftButtons?: SwipeButton[]
  rightButtons?: SwipeButton[]
  leftButtonWidth?: number
  rightButtonWidth?: number
  testID?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * A list row that uncovers buttons when swiped. It is a scrolling row, so the buttons are always there for a screen
 * reader or the Tab key, which scroll them into view.
 */
export default function Swipeout({
  leftButtons = [],
  rightButtons = [],
  leftButtonWidth = 75,
  rightButtonWidth = 75,
  testID,
  style,
  children,
}: Props) {
  const row = useRef<ScrollViewInstance>(null)
  const [width, setWidth] = useState<number>()
  const left = leftButtons.length * leftButtonWidth
  const right = rightButtons.length * rightButtonWidth
  const close = (animated: boolean) => row.current?.scrollTo({ x: left, animated })

  const side = (buttons: SwipeButton[], buttonWidth: number) =>
    buttons.length > 0 && (
      <View onTouchEnd={() => close(true)} onPointerUp={() => close(true)} style={styles.side}>
        {buttons.map(({ backgroundColor, component }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the buttons of a row never change places
          <View key={index} style={[styles.button, { backgroundColor, width: buttonWidth }]}>
            {component}
          </View>
        ))}
      </View>
    )

  return (
    <View
      testID={testID}
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
      style={style}
    >
      <SnapScroll
        ref={row}
        stops={[...new Set([0, left, left + right])]}
        scrollEnabled={left + right > 0}
        bounces={false}
        overScrollMode="never"
        onContentSizeChange={() => close(false)}
        // Until it is measured, the row takes the width of its place and the buttons lie outside.
        contentContainerStyle={width === undefined && { width: '100%', marginLeft: -left }}
      >
        {side(leftButtons, leftButtonWidth)}
        <View style={{ width: width ?? '100%' }}>{children}</View>
        {side(rightButtons, rightButtonWidth)}
      </SnapScroll>
    </View>
  )
}

const styles = StyleSheet.create({
  side: { flexDirection: 'row' },
  button: { alignItems: 'center', justifyContent: 'center' },
})
