import { useIntl } from 'react-intl'
import type { Outcome } from '@/api/records/outcome'
import type { OperationLink } from '@/api/requestAction'
import Report from '@/features/documents/Report'
import { warningsOf } from '@/features/orders/transaction/StatusScreen'
import StatusActionBar from '@/features/orders/transaction/status/StatusActionBar'
import StatusDetails, { type DetailRow } from '@/features/orders/transaction/status/StatusDetails'
import StatusResult from '@/features/orders/transaction/status/StatusResult'
import StatusWrapper from '@/features/orders/transaction/status/StatusWrapper'
import type { MessageId } from '@/i18n/messages'
import FeatureToggle from '@/ui/base/FeatureToggle'
import IconButton from '@/ui/buttons/IconButton'
import { getStatus } from '@/utils/getStatus'

export type BillStatusProps<Result> = {
  paymentStatus: Result
  onShare: (link: OperationLink) => void
  /** The receipt that `onShare` has fetched. */
  report?: string
  clearReport: () => void
}

type Props = BillStatusProps<Outcome<{ transactionId: string }>> & { message: MessageId; details: DetailRow[] }

/** How the payment of a bill ended. */
export default function BillStatus({ paymentStatus, message, details, onShare, report, clearReport }: Props) {
  const intl = useIntl()
  const { error, report: link, transactionId } = paymentStatus
  const status = getStatus(paymentStatus)

  const actionBar = status !== 'error' && link && (
    <FeatureToggle>
      <StatusActionBar>
        <IconButton
          testID="share"
          name="share"
          size="md"
          color="primary"
          label={intl.formatMessage({ id: 'app.share' })}
          onPress={() => onShare(link)}
        />
        <Report fileName={transactionId} report={report} onDismiss={clearReport} />
      </StatusActionBar>
    </FeatureToggle>
  )

  return (
    <StatusWrapper
      result={<StatusResult status={status} message={intl.formatMessage({ id: message })} />}
      details={<StatusDetails status={status} details={status === 'error' ? warningsOf(error) : details} />}
      actionBar={actionBar}
    />
  )
}
