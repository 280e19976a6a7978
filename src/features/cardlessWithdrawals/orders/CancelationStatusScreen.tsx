import { useEffect } from 'react'
import { useIntl } from 'react-intl'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import { useNavigation, useParams } from '@/navigation/hooks'
import { notifications } from '@/platform/notifications'
import { expiryNotificationId } from '../expiryNotification'
import { restartAt } from '../restartAt'

export default function DCardlessWithdrawalCancelationStatusContainer() {
  const intl = useIntl()
  const { dispatch } = useNavigation()
  const { order, status } = useParams<'CardlessWithdrawalCancelationStatus'>()
  const { cardNumber, requestId } = order

  useEffect(() => {
    if (status === 'success') notifications.cancel(expiryNotificationId(cardNumber, requestId))
  }, [status, cardNumber, requestId])

  return (
    <StatusScreen
      message={intl.formatMessage({ id: 'cardless.cancelation.status.success' })}
      wayOut={{
        title: intl.formatMessage({ id: 'cardless.header.title' }),
        onPress: () => dispatch(restartAt(cardNumber)),
      }}
    />
  )
}
