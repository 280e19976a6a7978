import { StyleSheet } from 'react-native'
import ScrollableList, { type ScrollableListProps } from '@/ui/lists/ScrollableList'

/** Its rows reach from edge to edge. */
export default function RechargesList<Row>(props: ScrollableListProps<Row>) {
  return <ScrollableList testID="recharges" showsVerticalScrollIndicator={false} itemStyle={styles.row} {...props} />
}

const styles = StyleSheet.create({ row: { paddingVertical: 0, paddingHorizontal: 0 } })
