import type { ReactNode, Ref } from 'react'
import { ScrollView, type ScrollViewInstance, type ScrollViewProps, View, type ViewInstance } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Icon from '@/ui/base/Icon'
import { StateBadge } from '@/ui/base/StateBadge'
import Text from '@/ui/base/Text'
import Touchable from '@/ui/base/Touchable'

export type TreeEntry = {
  title: string
  /** The title, unless given. */
  id?: string
  /** "new" or "soon"; what is still to come can't be pressed. */
  state?: string | null
  /** They make it a folder, and show while it is open or selected. */
  items?: TreeEntry[]
  isOpen?: boolean
  isSelected?: boolean
  onItemPress?: () => void
}

type ItemProps = TreeEntry & {
  /** Draws what a folder holds. */
  renderItem?: (child: TreeEntry, index: number, lastIndex: number) => ReactNode
  itemRef?: Ref<ViewInstance>
  isChild?: boolean
  /** White, for a dark ground. */
  contrast?: boolean
}

export function DTreeListItem({
  title,
  id = title,
  state,
  items = [],
  isOpen,
  isSelected,
  isChild,
  contrast,
  onItemPress,
  renderItem = child => <Item key={child.id ?? child.title} {...child} isChild contrast={contrast} />,
  itemRef,
  style,
}: Themed<ItemProps, typeof styles>) {
  const isFolder = items.length > 0
  const isExpanded = isFolder && Boolean(isOpen || isSelected)
  const isCurrent = isSelected && !isFolder
  const isSoon = state === 'soon'
  const Row = contrast ? Touchable.Opacity : Touchable.Highlight

  return (
    <View ref={itemRef} collapsable={false}>
      <Row
        testID={`menu-${id}`}
        aria-expanded={isFolder ? isExpanded : undefined}
        aria-current={isCurrent ? 'page' : undefined}
        disabled={isSoon}
        onPress={onItemPress}
        style={[style.row, isCurrent && style.current, style.parent]}
      >
        {!isChild && <View style={[style.bullet, isFolder && style.folder]} />}
        <Text
          type={isExpanded ? 'bodybold' : 'callout'}
          color={isCurrent ? 'primary' : contrast ? 'white' : 'dark'}
          numberOfLines={2}
          style={[style.title, isSoon && style.dimmed]}
        >
          {title}
        </Text>
        <StateBadge state={state} />
        {isFolder && (
          <Icon
            name={isExpanded ? 'chevron-up' : 'chevron-down'}
            size="xxs"
            color={contrast ? 'white' : isExpanded ? 'primary' : 'dark-light'}
            style={style.chevron}
          />
        )}
      </Row>
      {isExpanded && items.map((child, index) => renderItem(child, index, items.length - 1))}
    </View>
  )
}
DTreeListItem.displayName = 'List.Tree.Item'

const ROW_HEIGHT = spacings.xxl

const styles = (theme: Theme, { isChild, isOpen, isSelected, contrast }: ItemProps) => {
  const closed = contrast ? theme.color('white', 'main', 'secondary') : theme.color('dark')
  return StyleSheet.create({
    row: {
      minHeight: ROW_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacings.xs,
      paddingLeft: isChild ? spacings.xxl : spacings.sm + spacings.xxs,
      paddingRight: spacings.md,
      borderLeftWidth: spacings.xxs,
      borderLeftColor: 'transparent',
      outlineOffset: -2,
    },
    current: { borderLeftColor: theme.color('primary'), backgroundColor: theme.color('primary', 'lightest') },
    // Also where there is no folder, so that all titles stand in one line.
    bullet: { width: spacings.xxs, height: spacings.xxs, borderRadius: spacings.xxs },
    folder: { backgroundColor: isOpen || isSelected ? theme.color() : closed },
    title: { flexShrink: 1 },
    dimmed: { opacity: 0.5 },
    chevron: { marginLeft: 'auto' },
  })
}

const Item = inject(DTreeListItem, styles)

type Props = ScrollViewProps & {
  data: TreeEntry[]
  renderItem?: (entry: TreeEntry, index: number, data: TreeEntry[]) => ReactNode
  footer?: ReactNode
  listRef?: Ref<ScrollViewInstance>
  contentRef?: Ref<ViewInstance>
}

/** A menu whose folders open into indented entries. */
function TreeList({
  data,
  renderItem = entry => <Item key={entry.id ?? entry.title} {...entry} />,
  footer,
  listRef,
  contentRef,
  ...props
}: Props) {
  return (
    <ScrollView ref={listRef} alwaysBounceVertical={false} {...props}>
      <View ref={contentRef} collapsable={false}>
        {data.map(renderItem)}
        {footer}
      </View>
    </ScrollView>
  )
}

export default Object.assign(TreeList, { displayName: 'List.Tree', Item, ROW_HEIGHT })
