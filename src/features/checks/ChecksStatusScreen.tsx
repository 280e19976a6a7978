import { useIntl } from 'react-intl'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import { reset } from '@/navigation/actions'
import { useNavigation, useParams } from '@/navigation/hooks'
import { isLot } from './checkNumbers'

/** Of a request and of a cancellation. */
export default function DChecksStatusContainer() {
  const intl = useIntl()
  const { dispatch } = useNavigation()
  const order = useParams<'ChecksStatus' | 'ChecksStatusCancel'>()
  const message = intl.formatMessage({
    id:
      'checkNumber' in order
        ? `checks.cancel.${isLot(order.checkNumber) ? 'lot' : 'single'}.result`
        : 'checks.request.result',
  })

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
