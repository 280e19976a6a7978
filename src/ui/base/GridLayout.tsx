/*
 * Lays items out in rows of equal cells, with thin lines between them unless they are switched
 * off. The rows come from wrapping alone: the cell width decides how many fit, and the index
 * decides which cells get a line at their right.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import type { Theme } from '@/theme/themeCreator'

/**
 * The string or the `id` becomes the React key, so it must be unique within `data`.
 */
type Item = string | { id: string | number }

type Props<Cell extends Item = Item> = {
  data: readonly Cell[]
  renderItem(item: Cell, index: number): ReactNode
  columns?: number
  borderLess?: boolean
  itemStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

export function DGridLayout<Cell extends Item>({
  data,
  renderItem,
  columns = 3,
  borderLess,
  itemStyle,
  style,
}: Themed<Props<Cell>, typeof styles>) {
  // With three columns, index 2 ends a row, since (2 + 1) % 3 is 0, and gets no right line. In a
  // last row that is not full, the final cell keeps its line.
  return (
    <View style={[style.grid, style.parent]}>
      {data.map((item, index) => (
        <View
          key={typeof item === 'string' ? item : item.id}
          style={[style.cell, !borderLess && (index + 1) % columns !== 0 && style.divided, itemStyle]}
        >
          {renderItem(item, index)}
        </View>
      ))}
    </View>
  )
}
DGridLayout.displayName = 'GridLayout'

/**
 * The default of 3 is repeated because the one in the component's parameters does not reach this
 * function. Three columns give 33.33%, together 99.99%.
 */
const styles = (theme: Theme, { columns = 3, borderLess }: Pick<Props, 'columns' | 'borderLess'>) =>
  StyleSheet.create({
    grid: { flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'stretch' },
    cell: {
      // Rounded down: a row that is a hair too wide would lose its last cell to the next.
      width: `${Math.floor(10000 / columns) / 100}%`,
      justifyContent: 'space-evenly',
      borderColor: theme.color('dark', 'lighter'),
      borderBottomWidth: borderLess ? 0 : 1,
    },
    divided: { borderRightWidth: 1 },
  })

// The themed form would otherwise forget that `renderItem` gets the items of `data`.
const GridLayout: <Cell extends Item>(props: Props<Cell>) => ReactNode = inject(DGridLayout, styles)

export default GridLayout
