import { memo, type ReactNode, useEffect, useEffectEvent, useMemo, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import Checkable from '@/ui/form/Checkable'
import CheckMark from '@/ui/form/CheckMark'
import ScrollableList, { type ScrollableListProps } from './ScrollableList'

type Identified = { id: string | number }

type Props<Row extends Identified> = Omit<ScrollableListProps<Row>, 'renderItem' | 'keyExtractor'> & {
  /** While this stays the same function, a tick redraws only the mark of its own row. */
  renderItem: (row: Row) => ReactNode
  isSelectable: boolean
  /** Ids, in the order in which they were ticked. The list keeps them itself, and follows whenever these change. */
  selected?: readonly Row['id'][]
  /** Also told when ticked rows have left the list. */
  onSelectionChange: (selected: Row['id'][]) => void
  /** No more rows can be ticked; a tick can still be cleared. */
  disabled?: boolean
}

/** A long list whose rows can be ticked for a bulk action. */
export function DSelectableList<Row extends Identified>({
  renderItem,
  isSelectable,
  selected = [],
  onSelectionChange,
  disabled,
  ...props
}: Props<Row>) {
  const given = JSON.stringify(selected)
  const [own, setOwn] = useState({ given, ticked: selected })
  if (own.given !== given) setOwn({ given, ticked: selected })
  const { ticked } = own
  const listed = ticked.filter(id => props.data.some(row => row.id === id))
  const hasStrays = listed.length < ticked.length

  function change(ids: Row['id'][]) {
    setOwn({ given, ticked: ids })
    onSelectionChange(ids)
  }

  const dropStrays = useEffectEvent(() => change(listed))
  useEffect(() => {
    if (hasStrays) dropStrays()
  }, [hasStrays])
  const toggle = useSteadyCallback((id: Row['id']) =>
    change(listed.includes(id) ? listed.filter(other => other !== id) : [...listed, id]),
  )

  return (
    <ScrollableList
      infiniteScroll
      {...props}
      keyExtractor={row => String(row.id)}
      renderItem={({ item }) => (
        <SteadyRow
          {...{ item, renderItem, isSelectable, disabled }}
          selected={listed.includes(item.id)}
          onSelectionChange={toggle}
        />
      )}
    />
  )
}

type ItemProps = Pick<Props<Identified>, 'isSelectable' | 'disabled'> & {
  selected: boolean
  onSelectionChange: (id: Identified['id']) => void
}

function SteadyRow<Row extends Identified>({
  item,
  renderItem,
  ...props
}: ItemProps & Pick<Props<Row>, 'renderItem'> & { item: Row }) {
  const component = useMemo(() => renderItem(item), [renderItem, item])
  return <DSelectableListItem {...props} id={item.id} component={component} />
}

const DSelectableListItem = memo(function DSelectableListItem({
  id,
  component,
  isSelectable,
  selected,
  disabled,
  onSelectionChange,
}: ItemProps & Identified & { component: ReactNode }) {
  if (!isSelectable) return component

  const isBarred = disabled && !selected
  return (
    <Checkable
      role="checkbox"
      testID={`select-${id}`}
      checked={selected}
      disabled={isBarred}
      onPress={() => onSelectionChange(id)}
      pointerEvents="box-only"
      style={styles.row}
    >
      <View style={[styles.mark, isBarred && styles.dimmed]}>
        <CheckMark active={selected} side={16} />
      </View>
      <View style={styles.component}>{component}</View>
    </Checkable>
  )
})

const styles = StyleSheet.create({
  row: { paddingVertical: 0 },
  mark: { paddingLeft: spacings.xs, paddingRight: spacings.sm },
  dimmed: { opacity: 0.4 },
  component: { flex: 1, pointerEvents: 'none' },
})

export default DSelectableList
