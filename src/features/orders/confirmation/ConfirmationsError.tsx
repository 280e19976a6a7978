import { useIntl } from 'react-intl'
import StatusMessage from '@/features/orders/transaction/status/StatusMessage'
import StatusResult from '@/features/orders/transaction/status/StatusResult'
import StatusWrapper from '@/features/orders/transaction/status/StatusWrapper'
import Button from '@/ui/buttons/Button'

type Props = {
  errorMessage: string
  /** Absent where another try can only fail. */
  onRetry?: () => void
}

export function DConfirmationsError({ errorMessage, onRetry }: Props) {
  const intl = useIntl()
  return (
    <StatusWrapper
      result={<StatusResult status="error" messageComponent={<StatusMessage>{errorMessage}</StatusMessage>} />}
      actionBar={
        onRetry && (
          <Button type="light" testID="retry" onPress={onRetry}>
            {intl.formatMessage({ id: 'confirmations.retry' })}
          </Button>
        )
      }
    />
  )
}

export default DConfirmationsError
