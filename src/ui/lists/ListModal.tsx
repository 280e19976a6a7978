import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Modal from '@/ui/layers/Modal'
import SimpleList, { type SimpleListProps } from './SimpleList'

type Props<Row> = SimpleListProps<Row> & {
  header?: ReactNode
  isModalVisible: boolean
  onModalClose?: () => void
  onModalHide?: () => void
}

/** A panel with a header and a short list to choose from. */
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
    <Modal isMereChoice modalVisible={isModalVisible} aria-label={label} {...{ onModalClose, onModalHide }}>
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

type HeaderProps = { title?: string; onModalClose: () => void }

export const ListModalHeader = ({ title = '', onModalClose }: HeaderProps) => (
  <Modal.Header label={title.toUpperCase()} onModalClose={onModalClose} />
)

const styles = StyleSheet.create({ row: { paddingVertical: spacings.xxs, paddingHorizontal: spacings.xs } })

export default Object.assign(ListModal, { Header: ListModalHeader })
