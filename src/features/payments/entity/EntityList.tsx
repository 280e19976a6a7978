import { useEffect, useRef } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Avatar from '@/ui/base/Avatar'
import Badge from '@/ui/base/Badge'
import Touchable from '@/ui/base/Touchable'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import { listTexts } from '@/utils/formatters'
import type { Payee } from '../types'

const corner = scale.vertical(spacings.xs)
const padding = scale.horizontal(spacings.xxs)
const WIDTH = scale.vertical(2 * spacings.lg) + 2 * padding + scale.horizontal(spacings.sm)

type ItemProps = {
  entity: Payee
  selected: boolean
  onSelection: (entity: Payee, selected: boolean) => void
  /** Set by the edition. */
  squared?: boolean
}

export function DPaymentEntityListItem(props: Themed<ItemProps, typeof itemStyles>) {
  const { entity, selected, onSelection, squared, style } = props
  const { id, name, image } = entity
  return (
    <Touchable.Opacity
      role="checkbox"
      aria-checked={selected}
      aria-label={listTexts(name, id)}
      testID={`entity-${id}`}
      onPress={() => onSelection(entity, !selected)}
      style={style.item}
    >
      <View style={[style.tile, squared ? style.square : style.round]}>
        <Avatar size="md" image={image} letter={name?.[0]} squared={squared} />
      </View>
      <Badge label={id} color={selected ? 'primary' : 'dark-light'} fill={selected} pill />
    </Touchable.Opacity>
  )
}
DPaymentEntityListItem.displayName = 'Payment.EntityList.Item'

const itemStyles = (theme: Theme, { selected }: ItemProps) => {
  const mark = theme.color('primary', selected ? 'main' : 'lighter')
  return StyleSheet.create({
    item: { width: WIDTH, alignItems: 'center', rowGap: spacings.xs, outlineOffset: -2 },
    tile: { padding },
    round: { borderRadius: WIDTH, backgroundColor: mark },
    square: { borderRadius: corner, borderWidth: 1, borderColor: mark, backgroundColor: theme.color('white') },
  })
}

const Item = inject(DPaymentEntityListItem, itemStyles)

type Props = {
  entities: Payee[]
  selectedKey: string
  onSelection: ItemProps['onSelection']
}

/** The entities in a row, which brings the selected one into view. */
export default function EntityList({ entities, selectedKey, onSelection }: Props) {
  const row = useRef<FlatList<Payee>>(null)
  const select = useSteadyCallback(onSelection)
  const position = entities.findIndex(({ key }) => key === selectedKey)

  // The one before it stays in sight, which shows that there is more.
  const reveal = useSteadyCallback((index: number) => {
    if (index >= 0) row.current?.scrollToOffset({ offset: Math.max(0, index - 1) * WIDTH, animated: true })
  })
  useEffect(() => reveal(position), [position, reveal])

  return (
    <FlatList
      ref={row}
      horizontal
      alwaysBounceHorizontal={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      data={entities}
      extraData={selectedKey}
      getItemLayout={(_, index) => ({ length: WIDTH, offset: index * WIDTH, index })}
      onContentSizeChange={() => reveal(position)}
      renderItem={({ item }) => <Item entity={item} selected={item.key === selectedKey} onSelection={select} />}
      style={styles.row}
      contentContainerStyle={styles.content}
    />
  )
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  content: { paddingHorizontal: scale.horizontal(spacings.sm) },
})
