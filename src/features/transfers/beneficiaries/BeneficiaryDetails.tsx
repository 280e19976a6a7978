/*
 * Shows one beneficiary in a modal: avatar and name, then the account, email and phone, with a
 * button to use the beneficiary. It holds no state, as the parent decides whether it is visible
 * and what both actions do. The button stands outside the scrolling part, so it stays in view when
 * the text is long.
 */
import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Avatar from '@/ui/base/Avatar'
import Title from '@/ui/base/Title'
import Button from '@/ui/buttons/Button'
import TextGroup from '@/ui/form/TextGroup'
import Modal from '@/ui/layers/Modal'
import ModalHeader from '@/ui/layers/ModalHeader'
import { initialOf } from './selectors'

/**
 * Pressing the button does not close the modal from here. The parent's onAddBeneficiary has to
 * hide it.
 */
type Props = { item: SavedBeneficiary; isModalVisible: boolean; onModalClose: () => void; onAddBeneficiary: () => void }

export default function BeneficiaryDetails({ item, isModalVisible, onModalClose, onAddBeneficiary }: Props) {
  const intl = useIntl()
  // The first of each pair is the row's key and completes its message id: 'email' gives
  // transfers.beneficiaries.field.email. A row is rendered even where the value is missing.
  const rows = [
    ['account', item.reference],
    ['email', item.email],
    ['phone', item.phone],
  ] as const

  return (
    <Modal modalVisible={isModalVisible} onModalClose={onModalClose} aria-label={item.name}>
      <ModalHeader onModalClose={onModalClose} />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <View style={styles.person}>
          <Avatar size="md" letter={initialOf(item)} />
          <Title type="bodybold" align="center" numberOfLines={0}>
            {item.name}
          </Title>
        </View>
        {rows.map(([field, value]) => (
          <TextGroup
            key={field}
            label={intl.formatMessage({ id: `transfers.beneficiaries.field.${field}` })}
            value={value}
            type="body"
          />
        ))}
      </ScrollView>
      <Button type="outline" testID="addBeneficiary" onPress={onAddBeneficiary} style={styles.button}>
        {intl.formatMessage({ id: 'transfers.beneficiaries.use' })}
      </Button>
    </Modal>
  )
}
// React's developer tools and warnings show this name instead of the function's.
BeneficiaryDetails.displayName = 'Beneficiaries.Modal.Details'

const styles = StyleSheet.create({
  page: { paddingHorizontal: spacings.md },
  person: { alignItems: 'center', rowGap: spacings.sm, marginBottom: spacings.md },
  button: { margin: spacings.md },
})
