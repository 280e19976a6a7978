import { type ReactNode, useEffect, useRef, useState } from 'react'
import {
  Animated,
  Easing,
  PanResponder,
  type PanResponderGestureState,
  Platform,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native'
import { clipped } from '@/navigation/views/clipped'
import { useApplicationSize } from '@/platform/applicationSize'
import { useReducedMotion } from '@/platform/useReducedMotion'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'

type Props = {
  /** With a disabled filler at each end, so that every real title can stand in the middle. */
  headers: readonly { title: string; disabled: boolean }[]
  /** Of the leftmost title in view; the selected one follows it. */
  position?: number
  onChange: (position: number) => void
  children: ReactNode
}

const useNativeDriver = Platform.OS !== 'web'

/** Where a swipe leads: nowhere unless it is fast or long, and never past an end. */
export function swipeTarget({ dx, vx }: { dx: number; vx: number }, position: number, last: number, cell: number) {
  const target = position - Math.sign(dx)
  return (Math.abs(vx) > 0.3 || Math.abs(dx) > cell) && target >= 0 && target <= last ? target : position
}

/** A strip of titles, three at a time, over the content that the caller draws for the middle one. */
export default function TabView({ headers, position = 0, onChange, children }: Props) {
  const cell = useApplicationSize().width / 3
  const last = Math.max(0, headers.length - 3)
  const duration = useReducedMotion() ? 0 : 200
  const content = useRef<ScrollViewInstance>(null)
  const [offset] = useState(() => new Animated.Value(-position * cell))

  useEffect(() => {
    Animated.timing(offset, { toValue: -position * cell, duration, easing: Easing.linear, useNativeDriver }).start()
    content.current?.scrollTo({ y: 0 })
  }, [offset, position, cell, duration])

  const drag = useSteadyCallback(({ dx }: PanResponderGestureState) =>
    offset.setValue(Math.max(-last * cell - spacings.sm, Math.min(spacings.sm, dx - position * cell))),
  )
  const springBack = useSteadyCallback(() =>
    Animated.spring(offset, { toValue: -position * cell, bounciness: 10, useNativeDriver }).start(),
  )
  const release = useSteadyCallback((gesture: PanResponderGestureState) => {
    const target = swipeTarget(gesture, position, last, cell)
    if (target === position) springBack()
    else onChange(target)
  })
  const [swipe] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.abs(dx) > Math.max(spacings.xs, 3 * Math.abs(dy)),
      onPanResponderMove: (_, gesture) => drag(gesture),
      onPanResponderRelease: (_, gesture) => release(gesture),
      onPanResponderTerminate: springBack,
    }),
  )

  return (
    <View style={[styles.fill, clipped]}>
      <Animated.View
        role="tablist"
        style={[styles.strip, { width: cell * headers.length, transform: [{ translateX: offset }] }]}
      >
        {headers.map(({ title, disabled }, index) => (
          <Touchable.Opacity
            key={title}
            role="tab"
            testID={`tab-${title}`}
            aria-selected={index === position + 1}
            disabled={disabled}
            debouncePress={false}
            onPress={() => onChange(index - 1)}
            style={styles.title}
          >
            <Text
              type="caption"
              disabled={disabled}
              color={disabled || index === position + 1 ? 'dark' : 'dark-light'}
              maxGrowth={1.4}
            >
              {title}
            </Text>
          </Touchable.Opacity>
        ))}
      </Animated.View>
      <ScrollView
        ref={content}
        alwaysBounceVertical={false}
        onContentSizeChange={() => content.current?.scrollTo({ y: 0 })}
        contentContainerStyle={styles.grow}
      >
        <View {...swipe.panHandlers} style={styles.content}>
          {children}
        </View>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
  // A browser would take the swipe for a selection of text.
  content: { flexGrow: 1, userSelect: 'none' },
  strip: { flexDirection: 'row' },
  title: { flex: 1, minHeight: minimumTarget, alignItems: 'center', justifyContent: 'center' },
})
