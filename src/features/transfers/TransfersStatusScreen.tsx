/*
 * Shows how a transfer ended, from the params that the order left on the route: the request's
 * fields together with the figures of the reply. The title depends on the kind of transfer, and a
 * successful one that is recurring or set for a later day gets a second line about its schedule.
 * The page also offers the receipt, a way out to the start and, unless a saved transfer was
 * reused, a button to save this one.
 */
import { useIntl } from 'react-intl'
import { Permissions } from '@/api/Permissions'
import { SaveOperationButton } from '@/features/frequentOperations/SaveOperationButton'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import StatusMessage from '@/features/orders/transaction/status/StatusMessage'
import { reset } from '@/navigation/actions'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useBankName } from '@/reducers/useBankName'
import { transferExecutionStatus } from '@/utils/businessConstants'

const { PROCESSES_TODAY, NEXT_AVAILABLE_DAY, SCHEDULED_BY_USER } = transferExecutionStatus

/** The receipt of a recurring transfer needs the second permission as well. */
const receiptPermissions = {
  internal: [Permissions.ReportInternalBankTransfer, Permissions.ReportRecurringInternalBankTransfer],
  national: [Permissions.ReportNationalBankTransfer, Permissions.ReportRecurringNationalBankTransfer],
  international: [Permissions.ReportInternationalBankTransfer],
}

export default function DTransfersStatusContainer() {
  const intl = useIntl()
  const { dispatch } = useNavigation()
  const { type, isRecurring, reusing, fields, status, executionDateStatus, transferNumber, firstHolderName } =
    useParams<'TransfersStatus'>()
  const bank = useBankName()
  const title = intl.formatMessage({ id: `transfers.${type}.status.title` }, { bank })
  // A recurring transfer counts as scheduled whatever its execution status. A one-off that is
  // processed today doesn't, and keeps the plain title.
  const isScheduled =
    isRecurring || executionDateStatus === NEXT_AVAILABLE_DAY || executionDateStatus === SCHEDULED_BY_USER
  // Who reads of a recurring transfer only that it is scheduled pays again what has left today.
  const hasBegun = isRecurring && executionDateStatus === PROCESSES_TODAY
  // A recurring transfer processed today reads `firstMade`, and one that starts later reads
  // `scheduleSuccess`. `as const` keeps the two possible ids as literal types, which the typed
  // messages can check.
  const outcome = `transfers.status.message.${hasBegun ? 'firstMade' : 'scheduleSuccess'}` as const

  // For a status other than success this is `false`, and the plain title has to say it all.
  const scheduled = status === 'success' && isScheduled && (
    <StatusMessage>{`${title}\n${intl.formatMessage({ id: outcome })}`}</StatusMessage>
  )

  // The receipt takes the first permission of its kind for a one-off and the first two for a
  // recurring transfer. The international list has one entry, so a slice of two would still give
  // one.
  return (
    <StatusScreen
      message={title}
      messageComponent={scheduled}
      details={[
        { label: intl.formatMessage({ id: 'transfers.status.transferId' }), value: transferNumber },
        { label: intl.formatMessage({ id: 'transfers.beneficiaryName' }), value: firstHolderName },
      ]}
      wayOut={{
        title: intl.formatMessage({ id: 'transfers.title' }),
        // The list of routes names the start page alone, so the steps of the finished transfer
        // aren't among them.
        onPress: () => dispatch(reset('Transfers', [{ routeName: 'TransfersContainer' }])),
      }}
      paidFrom={fields.originAccount}
      receipt={{ fileName: transferNumber, permissions: receiptPermissions[type].slice(0, isRecurring ? 2 : 1) }}
      actions={!reusing && <SaveOperationButton kind={type} fields={fields} />}
    />
  )
}
