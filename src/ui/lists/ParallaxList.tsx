import { type ComponentType, type ElementType, type ReactNode, useRef, useState } from 'react'
import { Animated, type ScrollEvent, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native'
import { getApplicationSize } from '@/platform/applicationSize'
import { useHeaderHeight } from '@/ui/screen/headerHeight'

type Own = Pick<ScrollViewProps, 'contentContainerStyle' | 'style'> & {
  renderForeground?: (position: Animated.Value) => ReactNode
  /** Stands between the foreground and the rows, and stays under the top band. */
  ListHeaderComponent?: ReactNode
  fadeOutForeground?: boolean
  foregroundParallaxRatio?: number
  /** The band that stays free at the top. That of a header, unless given. */
  minHeight?: number
  scrollViewBackgroundColor?: string
  listBackgroundColor?: string
  /** The foreground comes to rest either whole or gone. */
  snapToInterval?: boolean
}

type Props<ListProps> = Own & {
  /** Draws the rows, and takes all other props. It is taken once: what changes reaches it as a prop. */
  scrollViewComponent?: ComponentType<ListProps>
} & Omit<ListProps, keyof Own | 'onScroll'>

/**
 * A list that scrolls up over a large header, which moves away and fades:
 * `<ParallaxList scrollViewComponent={ScrollableList<Cheque>} renderForeground={…} data={…} renderItem={…} … />`.
 */
export default function ParallaxList<ListProps extends ScrollViewProps = ScrollViewProps>({
  scrollViewComponent,
  renderForeground,
  ListHeaderComponent,
  fadeOutForeground = true,
  foregroundParallaxRatio: ratio = 1,
  minHeight: givenBand,
  scrollViewBackgroundColor: backgroundColor = 'white',
  listBackgroundColor = backgroundColor,
  snapToInterval,
  contentContainerStyle,
  style,
  ...list
}: Props<ListProps>) {
  const [List] = useState<ElementType>(() => scrollViewComponent ?? ScrollView)
  const [position] = useState(() => new Animated.Value(0))
  const [maxHeight, setMaxHeight] = useState(() => getApplicationSize().height / 2)
  const [headerHeight, setHeaderHeight] = useState(0)
  const headerBand = useHeaderHeight()
  const minHeight = givenBand ?? headerBand
  const travel = Math.max(1, maxHeight - minHeight)

  // Further down nothing moves any more, and each new value would draw the layers again.
  const followed = useRef(0)
  function follow(offset: number) {
    const value = Math.min(offset, 2 * maxHeight)
    if (value !== followed.current) position.setValue(value)
    followed.current = value
  }

  const over = (start: number, end: number, from: number, to: number) =>
    position.interpolate({ inputRange: [start, end], outputRange: [from, to], extrapolate: 'clamp' })
  const rising = (distance: number) => ({ transform: [{ translateY: over(0, distance, 0, -distance * ratio) }] })
  const shield = over(travel / 2, travel / 2 + 1, -minHeight, 0)

  return (
    <View style={styles.frame}>
      <View style={[StyleSheet.absoluteFill, { top: maxHeight, backgroundColor: listBackgroundColor }]} />
      <Animated.View
        testID="parallaxForeground"
        onLayout={({ nativeEvent: { layout } }) => layout.height > minHeight && setMaxHeight(layout.height)}
        style={[styles.layer, rising(2 * maxHeight), fadeOutForeground && { opacity: over(0, travel / 2, 1, 0) }]}
      >
        {renderForeground?.(position)}
      </Animated.View>
      {ListHeaderComponent && (
        <Animated.View
          onLayout={event => setHeaderHeight(event.nativeEvent.layout.height)}
          style={[styles.layer, { top: maxHeight, backgroundColor }, rising(travel)]}
        >
          {ListHeaderComponent}
        </Animated.View>
      )}
      {fadeOutForeground && (
        // Slides in when the foreground has faded, whose unseen buttons would otherwise be pressed in the top band.
        <Animated.View style={[styles.layer, { height: minHeight, transform: [{ translateY: shield }] }]} />
      )}
      <View style={[styles.fill, { marginTop: minHeight }]}>
        <List
          scrollEventThrottle={16}
          overScrollMode="never"
          alwaysBounceVertical={false}
          {...(snapToInterval && { snapToOffsets: [0, travel], snapToEnd: false })}
          {...list}
          onScroll={(event: ScrollEvent) => follow(event.nativeEvent.contentOffset.y)}
          contentContainerStyle={[
            {
              backgroundColor,
              marginTop: travel,
              paddingTop: ListHeaderComponent ? headerHeight : 0,
              paddingBottom: travel,
            },
            contentContainerStyle,
          ]}
          style={[styles.fill, style]}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
  layer: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, overflow: 'hidden' },
})
