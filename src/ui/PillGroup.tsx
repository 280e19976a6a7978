import { type ReactNode, useRef } from 'react'
import { ScrollView, type ScrollViewInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { spacings } from '@/theme/spacings'
import { pillTouchMargin } from './Pill'

type Props<Item> = {
  data: readonly Item[]
  /** -1 for none. */
  selectedIndex: number
  onChange: (item: Item, index: number) => void
  renderItem: (item: Item, active: boolean, onPress: () => void) => ReactNode
  /** Brings the active choice into view once it is laid out. */
  scrollOnLayout?: boolean
  style?: StyleProp<ViewStyle>
}

/** A row of choices of which one is active. It scrolls sideways where they do not fit. */
export default function PillGroup<Item>({
  data,
  selectedIndex,
  onChange,
  renderItem,
  scrollOnLayout = true,
  style,
}: Props<Item>) {
  const row = useRef<ScrollViewInstance>(null)
  // With a little of the choice before it, which shows that there is more.
  const reveal = (x: number) => row.current?.scrollTo({ x: Math.max(0, x - spacings.xxl), animated: false })

  return (
    <View role="group" style={style}>
      <ScrollView
        ref={row}
        horizontal
        alwaysBounceHorizontal={false}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.row}
      >
        {data.map((item, index) => {
          const active = index === selectedIndex
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a choice is known by its place, as `selectedIndex` says
            <View key={index} onLayout={({ nativeEvent }) => scrollOnLayout && active && reveal(nativeEvent.layout.x)}>
              {renderItem(item, active, () => {
                if (!active) onChange(item, index)
              })}
            </View>
          )
        })}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({ row: { columnGap: spacings.xs, paddingVertical: pillTouchMargin } })
