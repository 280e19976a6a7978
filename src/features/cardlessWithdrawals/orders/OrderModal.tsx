import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import { Permissions } from '@/api/Permissions'
import type { RecoveredWithdrawal, WithdrawalOrder } from '@/api/records/cardless'
import { PermissionGate } from '@/features/access/session/PermissionGate'
import ReceiptButton from '@/features/orders/transaction/status/ReceiptButton'
import StatusActionBar from '@/features/orders/transaction/status/StatusActionBar'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import FeatureToggle from '@/ui/base/FeatureToggle'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import IconButton from '@/ui/buttons/IconButton'
import FormGroup from '@/ui/form/FormGroup'
import Modal from '@/ui/layers/Modal'
import AmountAndCurrency from '../AmountAndCurrency'
import CardlessWithdrawalCode from '../CardlessWithdrawalCode'
import Countdown from './Countdown'
import { statusText } from './statusText'

type Props = {
  item: WithdrawalOrder
  recovery: RecoveredWithdrawal | undefined
  onCodeRequest: () => void
  onCancel: () => void
  modalVisible: boolean
  onModalClose: () => void
  onModalHide: () => void
}

export function DCardlessWithdrawalModal(props: Themed<Props, typeof styles>) {
  const { item, recovery, onCodeRequest, onCancel, modalVisible, onModalClose, onModalHide, style } = props
  const intl = useIntl()
  const isActive = item.status === 'active'

  const code = recovery?.oneTimeCode ? (
    <CardlessWithdrawalCode code={recovery.oneTimeCode} />
  ) : (
    <>
      <FeatureToggle>
        <Text type="callout" align="center" numberOfLines={0}>
          {intl.formatMessage({ id: 'cardless.modal.message' })}
        </Text>
      </FeatureToggle>
      <PermissionGate.Toggle permissions={[Permissions.RecoverCardlessWithdrawal]}>
        <Button type="link" testID="requestCardCode" onPress={onCodeRequest}>
          {intl.formatMessage({ id: 'cardless.modal.showCode' })}
        </Button>
      </PermissionGate.Toggle>
    </>
  )

  return (
    <Modal {...{ modalVisible, onModalClose, onModalHide }} aria-label={intl.formatMessage({ id: 'cardless.request' })}>
      <Modal.Header date={item.requestDate} onModalClose={onModalClose} />
      <ScrollView bounces={false} contentContainerStyle={style.body}>
        <FormGroup last label={intl.formatMessage({ id: isActive ? 'cardless.expiration' : 'cardless.status' })}>
          {isActive ? <Countdown order={item} /> : <Text type="headline">{statusText(item, intl)}</Text>}
        </FormGroup>
        <AmountAndCurrency amount={item.amount} currency={item.currency} />
        {isActive && code}
      </ScrollView>
      <View style={style.actions}>
        <StatusActionBar>
          {isActive && (
            <PermissionGate.Toggle permissions={[Permissions.CancelCardlessWithdrawalRequest]}>
              <IconButton
                testID="cancel"
                name="cross"
                size="md"
                color="primary"
                label={intl.formatMessage({ id: 'app.cancel' })}
                onPress={onCancel}
              />
            </PermissionGate.Toggle>
          )}
          <ReceiptButton
            link={recovery?.report}
            fileName={intl.formatMessage({ id: 'cardless.withdraw' })}
            permissions={[Permissions.ReportCardlessWithdrawal]}
          />
        </StatusActionBar>
      </View>
    </Modal>
  )
}
DCardlessWithdrawalModal.displayName = 'CardlessWithdrawal.Modal'

const styles = () =>
  StyleSheet.create({
    body: { rowGap: spacings.md, paddingHorizontal: spacings.md, paddingBottom: spacings.sm },
    actions: { paddingBottom: spacings.md },
  })

export default inject(DCardlessWithdrawalModal, styles)
