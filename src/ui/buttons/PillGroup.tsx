import { type ReactNode, use, useRef } from 'react'
import {
  type LayoutChangeEvent,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { spacings } from '@/theme/spacings'
import { Question } from '@/ui/base/Question'
import { pillTouchMargin } from './Pill'

type Props<Item> = {
  data: readonly Item[]
  /** -1 for none. */
  selectedIndex: number
  onChange: (item: Item, index: number) => void
  renderItem: (item: Item, active: boolean, onPress: () => void) => ReactNode
  /** Brings the active choice into view once it is laid out. */
  scrollOnLayout?: boolean
  /** What is chosen; serves as the test id. */
  name?: string
  /** What is asked. That of the `FormGroup` around, unless given. */
  'aria-label'?: string
  style?: StyleProp<ViewStyle>
}

/** A row of choices of which one is active. It scrolls sideways where they do not fit. */
export default function PillGroup<Item>({
  data,
  selectedIndex,
  onChange,
  renderItem,
  scrollOnLayout = true,
  name,
  'aria-label': label,
  style,
}: Props<Item>) {
  const question = use(Question)
  const row = useRef<ScrollViewInstance>(null)
  const places = useRef<number[]>([])
  // With a little of the choice before it, which shows that there is more.
  const reveal = (index: number, animated: boolean) =>
    row.current?.scrollTo({ x: Math.max(0, (places.current[index] ?? 0) - spacings.xxl), animated })

  return (
    <View role="group" aria-label={label ?? question} testID={name} style={style}>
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
          const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
            places.current[index] = nativeEvent.layout.x
            if (scrollOnLayout && active) reveal(index, false)
          }
          const onPress = () => {
            reveal(index, true)
            if (!active) onChange(item, index)
          }
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a choice is known by its place, as `selectedIndex` says
            <View key={index} onLayout={onLayout}>
              {renderItem(item, active, onPress)}
            </View>
          )
        })}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({ row: { columnGap: spacings.xs, paddingVertical: pillTouchMargin } })
