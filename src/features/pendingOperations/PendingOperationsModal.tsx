import { useState } from 'react'
import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import type { PendingOperation, PendingOperationDetails } from '@/api/records/pendingOperations'
import SummaryRows from '@/features/orders/transaction/summary/SummaryRows'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Divider from '@/ui/base/Divider'
import Text from '@/ui/base/Text'
import Title from '@/ui/base/Title'
import Button from '@/ui/buttons/Button'
import FormGroup from '@/ui/form/FormGroup'
import { RecapColumns } from '@/ui/form/Recap'
import TextGroup from '@/ui/form/TextGroup'
import Modal from '@/ui/layers/Modal'
import Collapse from '@/ui/lists/Collapse'
import type { PendingOperationActionType } from '@/utils/businessConstants'
import { datePatterns } from '@/utils/constants'
import { parseDate } from '@/utils/dateUtils'
import { formatAmount } from '@/utils/formatters'
import { detailRows } from './detailRows'

type Props = {
  operation: PendingOperation
  onApprove: (ids: string[]) => void
  onReject: (id: string) => void
  onModalHide: () => void
}

/** The panel of an operation. It opens as it is mounted, and closes with a decision. */
export default function DPendingOperationsModal({ operation, onApprove, onReject, onModalHide }: Props) {
  const intl = useIntl()
  const [isOpen, setOpen] = useState(true)
  const close = () => setOpen(false)
  const { id, description, userCode, amount, currency, insertionDate, details } = operation

  function decide(kind: PendingOperationActionType) {
    close()
    if (kind === 'approve') onApprove([id])
    else onReject(id)
  }

  const decision = (kind: PendingOperationActionType) => (
    <Button type="outline" testID={`${kind}PendingOperations`} onPress={() => decide(kind)} style={styles.button}>
      {intl.formatMessage({ id: `pendingOperations.modal.${kind}` })}
    </Button>
  )

  return (
    <Modal
      modalVisible={isOpen}
      onModalClose={close}
      onModalHide={onModalHide}
      aria-label={description || intl.formatMessage({ id: 'pendingOperations.modal.label' })}
    >
      <Modal.Header label={intl.formatMessage({ id: 'pendingOperations.modal.type' })} onModalClose={close} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.body}>
          <Title type="callout" numberOfLines={0} style={styles.description}>
            {description}
          </Title>
          <RecapColumns>
            <TextGroup label={intl.formatMessage({ id: 'app.username' })} value={userCode} />
            <FormGroup label={intl.formatMessage({ id: 'app.amount' })} alignLabel="right">
              <View style={styles.row}>
                <Text type="headline" numberOfLines={0}>
                  {formatAmount(amount, intl)}
                </Text>
                <CurrencyBadge label={currency?.toUpperCase()} />
              </View>
            </FormGroup>
          </RecapColumns>
          <TextGroup
            label={intl.formatMessage({ id: 'pendingOperations.modal.insertion' })}
            value={parseDate(insertionDate)?.format(`${datePatterns.default} HH:mm`)}
          />
          <View style={styles.row}>
            {decision('approve')}
            {decision('reject')}
          </View>
        </View>
        {details?.type && <DPendingOperationsModalCollapsable details={details} />}
      </ScrollView>
    </Modal>
  )
}

function DPendingOperationsModalCollapsable({ details }: { details: PendingOperationDetails }) {
  const intl = useIntl()
  return (
    <>
      <Divider />
      <Collapse
        headerStyle={styles.moreInfo}
        header={
          <Text type="captionsmall" color="dark-light-solid">
            {intl.formatMessage({ id: 'pendingOperations.modal.moreInfo' }).toUpperCase()}
          </Text>
        }
        content={<SummaryRows rows={detailRows(details, intl)} />}
      />
    </>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  body: { flexGrow: 1, rowGap: spacings.xs, paddingHorizontal: spacings.md, paddingBottom: spacings.md },
  description: { marginBottom: spacings.sm },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', columnGap: spacings.xs },
  button: { flex: 1 },
  moreInfo: { paddingHorizontal: spacings.md, paddingVertical: spacings.sm },
})
