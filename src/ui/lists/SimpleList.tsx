import type { ReactNode, Ref } from 'react'
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Text from '@/ui/base/Text'
import Touchable from '@/ui/base/Touchable'
import { dismissingKeyboard } from './dismissingKeyboard'

export type SimpleListProps<Row> = ScrollViewProps & {
  data: readonly Row[]
  /** Gives the row its `key`. */
  renderItem: (row: Row, isLast: boolean, index: number) => ReactNode
  ListHeaderComponent?: ReactNode
  ListFooterComponent?: ReactNode
  ListEmptyComponent?: ReactNode
  setReference?: Ref<ScrollViewInstance>
}

type FrameProps = ScrollViewProps & Pick<SimpleListProps<unknown>, 'setReference'>

// Apart from the rows, whose type would not survive `inject`.
function DFrame({ setReference, onScroll, style, theme: _, ...props }: Themed<FrameProps, typeof frameStyles>) {
  return (
    <ScrollView {...dismissingKeyboard(onScroll)} {...props} ref={setReference} style={[style.list, style.parent]} />
  )
}
DFrame.displayName = 'List.Simple'

const frameStyles = () => StyleSheet.create({ list: { flex: 1 } })
const Frame = inject(DFrame, frameStyles)

/** Draws every row: for short lists. */
export function DSimpleList<Row>({
  data,
  renderItem,
  ListHeaderComponent,
  ListFooterComponent,
  ListEmptyComponent,
  ...props
}: SimpleListProps<Row>) {
  return (
    <Frame {...props}>
      {ListHeaderComponent}
      {data.length > 0
        ? data.map((row, index) => renderItem(row, index === data.length - 1, index))
        : ListEmptyComponent}
      {ListFooterComponent}
    </Frame>
  )
}

type Item = { id?: string | number; name: string }
type ItemProps = { item: Item; onItemPress: (item: Item) => void }

export function DSimpleListItem({ item, onItemPress, style }: Themed<ItemProps, typeof itemStyles>) {
  return (
    <Touchable.WithoutFeedback
      testID={`item-${item.id ?? item.name}`}
      onPress={() => onItemPress(item)}
      style={[style.row, style.parent]}
    >
      <Text numberOfLines={2}>{item.name}</Text>
    </Touchable.WithoutFeedback>
  )
}
DSimpleListItem.displayName = 'Simple.List.Item'

const itemStyles = (theme: Theme) =>
  StyleSheet.create({
    row: { padding: spacings.sm, borderBottomWidth: 1, borderColor: theme.color('dark', 'lighter') },
  })

export default Object.assign(DSimpleList, { Item: inject(DSimpleListItem, itemStyles) })
