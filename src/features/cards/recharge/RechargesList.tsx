import { StyleSheet } from 'react-native'
import ScrollableList, { type ScrollableListProps } from '@/ui/lists/ScrollableList'

/** Its rows reach from edge to edge. They take no focus, so the list does: else keys could not scroll it. */
export default function RechargesList<Row>(props: ScrollableListProps<Row>) {
  return (
    <ScrollableList
      testID="recharges"
      tabIndex={0}
      showsVerticalScrollIndicator={false}
      itemStyle={styles.row}
      {...props}
    />
  )
}

const styles = StyleSheet.create({ row: { paddingVertical: 0, paddingHorizontal: 0 } })
