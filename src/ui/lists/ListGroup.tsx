import { Fragment, type ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { useTheme } from '@/theme/Provider'
import { hasLargeText, StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Text, { type TextColor } from '@/ui/base/Text'

type Props<Entry> = {
  items: readonly Entry[]
  renderItem: (item: Entry, index: number) => ReactNode
  /** Each entry is a row of its own, with a divider between two. */
  row?: boolean
  /** The entries stand close below one another, as one column of figures. Without either, they stand side by side. */
  column?: boolean
  dividerColor?: string
  noDivider?: boolean
  style?: StyleProp<ViewStyle>
  itemStyle?: StyleProp<ViewStyle>
}

/** Labelled values, as the detail screens show them. */
function ListGroup<Entry>({ items, renderItem, row, column, dividerColor, noDivider, style, itemStyle }: Props<Entry>) {
  const theme = useTheme()
  const layout = layouts[row ? 'rows' : column ? 'column' : 'sideBySide']
  const entries = items.map((item, key) => ({ key, entry: renderItem(item, key) })).filter(({ entry }) => entry)

  return (
    <View style={[layout.group, style]}>
      {entries.map(({ key, entry }, place) => (
        <Fragment key={key}>
          {place > 0 && !noDivider && (
            <View style={[layout.divider, { borderColor: dividerColor ?? theme.color('dark', 'lighter') }]} />
          )}
          <View style={[layout.entry, itemStyle]}>{entry}</View>
        </Fragment>
      ))}
    </View>
  )
}

const layouts = {
  rows: StyleSheet.create({ group: {}, entry: { paddingVertical: 12 }, divider: { borderTopWidth: 1 } }),
  column: StyleSheet.create({ group: {}, entry: { paddingVertical: spacings.xs }, divider: { borderTopWidth: 1 } }),
  sideBySide: StyleSheet.create({
    group: { flexDirection: 'row', columnGap: spacings.sm },
    entry: { flex: 1 },
    divider: { borderLeftWidth: 1 },
  }),
}

type ItemProps = {
  label: string
  /** Of the label. */
  color?: TextColor
  /** The value stands at the end of the label's line instead of below it. */
  row?: boolean
  alignRight?: boolean
  /** Dims the label, so that the figure leads on a gradient. */
  disabled?: boolean
  children?: ReactNode
}

export function DListGroupItem({
  label,
  color = 'dark-light',
  row,
  disabled,
  style,
  children,
}: Themed<ItemProps, typeof styles>) {
  return (
    <View style={[style.item, style.parent]}>
      <Text type={row ? 'footnote' : 'caption'} color={color} numberOfLines={0} style={[style.label, disabled && dim]}>
        {label}
      </Text>
      {row ? <View style={style.value}>{children}</View> : children}
    </View>
  )
}
DListGroupItem.displayName = 'List.Group.Item'

const dim = { opacity: 0.7 }

const styles = (_theme: Theme, { row, alignRight }: ItemProps) => {
  const wraps = hasLargeText()
  return StyleSheet.create({
    item: row
      ? { flexDirection: 'row', flexWrap: wraps ? 'wrap' : 'nowrap', alignItems: 'center', columnGap: spacings.sm }
      : { alignItems: alignRight ? 'flex-end' : 'flex-start', rowGap: spacings.xxs },
    label: row ? { maxWidth: wraps ? '100%' : '50%' } : {},
    value: { ...(wraps ? { flexGrow: 1, maxWidth: '100%' } : { flex: 1 }), alignItems: 'flex-end' },
  })
}

export default Object.assign(ListGroup, { Item: inject(DListGroupItem, styles) })
