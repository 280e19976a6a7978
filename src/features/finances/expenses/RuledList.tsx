import type { ReactNode } from 'react'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import ListGroup from '@/ui/lists/ListGroup'

type Props<Row> = { items: readonly Row[]; renderItem: (row: Row) => ReactNode }

/** The figures under a chart, with a rule above each. */
export default function RuledList<Row>(props: Props<Row>) {
  const color = useTheme().color('dark', 'light', 'secondary')
  if (props.items.length === 0) return null
  return <ListGroup row {...props} dividerColor={color} style={[styles.list, { borderColor: color }]} />
}

const styles = StyleSheet.create({ list: { marginHorizontal: spacings.md, borderTopWidth: 1 } })
