import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import IconButton from '@/ui/buttons/IconButton'
import Modal from '@/ui/layers/Modal'

type Props = {
  isModalVisible: boolean
  onModalClose: () => void
  /** Called once the panel has gone. */
  onModalHide?: () => void
  title: string
  /** A line under the content. */
  message?: string
  /** Without it the steps are not counted. */
  step?: number
  maxStep: number
  children: ReactNode
}

export default function ConfirmationsModal({
  isModalVisible,
  onModalClose,
  onModalHide,
  title,
  message,
  step,
  maxStep,
  children,
}: Props) {
  return (
    <Modal flat modalVisible={isModalVisible} onModalClose={onModalClose} onModalHide={onModalHide} aria-label={title}>
      <View style={styles.header}>
        <View style={styles.titles}>
          <Text type="captionsmall" color="dark-light-solid" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          {step !== undefined && <Text type="captionsmall" color="primary">{`${step}/${maxStep}`}</Text>}
        </View>
        <IconButton testID="modalClose" name="cross" size="xs" noBackground noGutter onPress={onModalClose} />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" bounces={false} contentContainerStyle={styles.body}>
        {children}
        {message ? (
          <Text type="caption" align="center" numberOfLines={2} style={styles.message}>
            {message}
          </Text>
        ) : null}
      </ScrollView>
    </Modal>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacings.md, paddingVertical: spacings.md },
  titles: { flex: 1, flexDirection: 'row', columnGap: spacings.xs, marginRight: spacings.sm },
  title: { flexShrink: 1 },
  body: { flexGrow: 1 },
  message: { paddingHorizontal: spacings.md, paddingVertical: spacings.sm },
})
