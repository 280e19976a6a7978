import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { ApprovalResult } from '@/api/records/pendingOperations'
import { warningsOf } from '@/features/orders/transaction/StatusScreen'
import StatusDetails from '@/features/orders/transaction/status/StatusDetails'
import StatusHeader from '@/features/orders/transaction/status/StatusHeader'
import StatusMessage from '@/features/orders/transaction/status/StatusMessage'
import StatusResult from '@/features/orders/transaction/status/StatusResult'
import StatusWrapper from '@/features/orders/transaction/status/StatusWrapper'
import { reasonsOf } from '@/i18n/errorMessages'
import { labelOf } from '@/i18n/labelOf'
import { reset } from '@/navigation/actions'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon from '@/ui/base/Icon'
import Line from '@/ui/base/Line'
import Text from '@/ui/base/Text'
import { formatAmount } from '@/utils/formatters'

export default function DPendingOperationsStatus() {
  const intl = useIntl()
  const { dispatch } = useNavigation()
  const { type, status } = useParams<'PendingOperationsStatus'>()
  const rejection = intl.formatMessage({ id: 'pendingOperations.status.reject.title' })

  return (
    <>
      <StatusHeader
        titleLeft={intl.formatMessage({ id: 'pendingOperations.header.title' })}
        actionLeft={() => dispatch(reset('PendingOperations', [{ routeName: 'PendingOperationsContainer' }]))}
      />
      {type === 'approve' ? (
        <DPendingOperationsApproveStatus />
      ) : (
        <StatusWrapper result={<StatusResult status={status} message={rejection} />} />
      )}
    </>
  )
}

function DPendingOperationsApproveStatus() {
  const intl = useIntl()
  const { status, error, approvalStatus } = useParams<'PendingOperationsStatus'>()
  const entries = approvalStatus?.filter(Boolean) ?? []
  const total = entries.length
  const count = entries.filter(({ operationStatus }) => operationStatus !== 'error').length
  const allFailed = total > 0 && count === 0
  const title = intl.formatMessage({ id: 'pendingOperations.status.approve.title' })

  const tally = (
    <StatusMessage>
      {[
        intl.formatMessage({ id: 'pendingOperations.status.approve.counter' }, { count, total }),
        title,
        intl.formatMessage({ id: 'pendingOperations.status.approve.status' }),
      ].join('\n')}
    </StatusMessage>
  )
  const outcomes = {
    sections: entries,
    startsOpen: allFailed,
    header: (entry: ApprovalResult) => <DPendingOperationsStatusDetailsHeader {...entry} />,
    content: (entry: ApprovalResult) =>
      entry.operationStatus !== 'complete' && <DPendingOperationsStatusDetailsContent {...entry} />,
  }

  return (
    <StatusWrapper
      result={
        <StatusResult
          status={allFailed ? 'error' : status}
          message={title}
          messageComponent={status === 'success' && !allFailed && tally}
        />
      }
      details={
        status === 'error' ? (
          <StatusDetails status={status} details={warningsOf(error, reasonsOf)} />
        ) : (
          <StatusDetails status={status} collapsible details={outcomes} />
        )
      }
    />
  )
}

function DPendingOperationsStatusDetailsHeader({
  operationStatus,
  operationNumber,
  transactionCodeDescription,
  value,
  currency,
}: ApprovalResult) {
  const intl = useIntl()
  const outcome = operationStatus === 'complete' ? 'success' : operationStatus === 'error' ? 'error' : 'pending'

  return (
    <View style={styles.row}>
      <View
        accessible
        role="img"
        aria-label={intl.formatMessage({ id: `transaction.status.${outcome}` })}
        style={styles.row}
      >
        {outcome === 'error' ? (
          <Icon name="cross-thin" size="xs" color="warning" />
        ) : (
          <Icon name="check-thin" size="xs" color="success" />
        )}
        {outcome === 'pending' && <Icon name="clock" size="xs" color="success" />}
      </View>
      {/* A batch may hold several of one kind. */}
      <Line beside={<Text type="caption">{formatAmount(value, intl, currency)}</Text>} style={styles.operation}>
        <Text type="caption" color="dark-light-solid" numberOfLines={2}>
          {transactionCodeDescription || operationNumber}
        </Text>
      </Line>
    </View>
  )
}

function DPendingOperationsStatusDetailsContent({ operationStatus, errorMessages }: ApprovalResult) {
  const intl = useIntl()
  const theme = useTheme()
  return (
    <View style={[styles.box, { backgroundColor: theme.color('dark', 'lighter') }]}>
      <Text type="caption" numberOfLines={0}>
        {operationStatus === 'error'
          ? errorMessages?.join('\n')
          : labelOf(intl, 'pendingOperations.status', operationStatus)}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  operation: { flex: 1 },
  box: { padding: spacings.sm, marginBottom: spacings.xs, borderRadius: spacings.xs },
})
