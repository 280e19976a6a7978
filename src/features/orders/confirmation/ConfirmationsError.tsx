import { useIntl } from 'react-intl'
import type { ApiError } from '@/api/apiError'
import StatusDetails from '@/features/orders/transaction/status/StatusDetails'
import StatusMessage from '@/features/orders/transaction/status/StatusMessage'
import StatusResult from '@/features/orders/transaction/status/StatusResult'
import StatusWrapper from '@/features/orders/transaction/status/StatusWrapper'
import Button from '@/ui/buttons/Button'

export function DConfirmationsError({ error, onRetry }: { error: ApiError; onRetry: () => void }) {
  const intl = useIntl()
  return (
    <StatusWrapper
      result={<StatusResult status="error" messageComponent={<StatusMessage>{error.message ?? ''}</StatusMessage>} />}
      details={<StatusDetails status="error" details={error.coreMessages} />}
      actionBar={
        <Button type="light" testID="retry" onPress={onRetry}>
          {intl.formatMessage({ id: 'confirmations.retry' })}
        </Button>
      }
    />
  )
}

export default DConfirmationsError
