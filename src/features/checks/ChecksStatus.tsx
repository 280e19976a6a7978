import { useIntl } from 'react-intl'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import type { MessageId } from '@/i18n/messages'
import { reset } from '@/navigation/actions'
import { useNavigation } from '@/navigation/hooks'

/** Of a request and of a cancellation. */
export default function DChecksStatus({ messageId }: { messageId: MessageId }) {
  const intl = useIntl()
  const { dispatch } = useNavigation()
  const message = intl.formatMessage({ id: messageId })

  return (
    <StatusScreen
      message={message}
      wayOut={{
        title: intl.formatMessage({ id: 'checks.title' }),
        onPress: () => dispatch(reset('Checks', [{ routeName: 'ChecksContainer' }])),
      }}
      receipt={{ fileName: message, permissions: ['reportCancelChecks'] }}
    />
  )
}
