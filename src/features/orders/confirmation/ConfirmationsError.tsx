import { useIntl } from 'react-intl'
import type { ApiError } from '@/api/apiError'
import StatusDetails from '@/features/orders/transaction/status/StatusDetails'
import StatusResult from '@/features/orders/transaction/status/StatusResult'
import StatusWrapper from '@/features/orders/transaction/status/StatusWrapper'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'

export function DConfirmationsError({ error, onRetry }: { error: ApiError; onRetry: () => void }) {
  const intl = useIntl()
  const message = (
    <Text role="alert" type="callout" align="center" numberOfLines={0}>
      {error.message}
    </Text>
  )

  return (
    <StatusWrapper
      result={<StatusResult status="error" messageComponent={message} />}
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
