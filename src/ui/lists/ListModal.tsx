import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import IconButton from '@/ui/buttons/IconButton'
import Modal from '@/ui/layers/Modal'
import SimpleList, { type SimpleListProps } from './SimpleList'

type Props<Row> = SimpleListProps<Row> & {
  header?: ReactNode
  isModalVisible: boolean
  onModalClose?: () => void
  onModalHide?: () => void
}

/** A panel with a header and a short list. */
function ListModal<Row>({
  header,
  isModalVisible,
  onModalClose,
  onModalHide,
  renderItem,
  'aria-label': label,
  ...list
}: Props<Row>) {
  return (
    <Modal modalVisible={isModalVisible} aria-label={label} {...{ onModalClose, onModalHide }}>
      {header}
      <SimpleList
        {...list}
        renderItem={(row, isLast, index) => (
          <View key={index} style={styles.row}>
            {renderItem(row, isLast, index)}
          </View>
        )}
      />
    </Modal>
  )
}

export function ListModalHeader({ title = '', onModalClose }: { title?: string; onModalClose: () => void }) {
  return (
    <View style={styles.header}>
      <Text role="heading" type="caption" color="dark-light" numberOfLines={2} style={styles.title}>
        {title.toUpperCase()}
      </Text>
      <IconButton
        testID="modalClose"
        name="cross"
        size="xs"
        color="dark-light"
        noBackground
        noGutter
        onPress={onModalClose}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { paddingVertical: spacings.xxs, paddingHorizontal: spacings.xs },
  header: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.sm, padding: spacings.md },
  title: { flex: 1 },
})

export default Object.assign(ListModal, { Header: ListModalHeader })
