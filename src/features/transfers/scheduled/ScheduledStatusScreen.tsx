import { useIntl } from 'react-intl'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import { useNavigation, useParams } from '@/navigation/hooks'

export default function DTransfersScheduledStatus() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const { transferNumber } = useParams<'TransfersScheduledStatus'>()

  return (
    <StatusScreen
      message={intl.formatMessage({ id: 'transfers.scheduled.delete.status.success' })}
      wayOut={{
        title: intl.formatMessage({ id: 'transfers.scheduled.title' }),
        // No reset: this drops summary and status too, and leaves the customer on their tab and account.
        onPress: () => navigate('ScheduledTransferContainer'),
      }}
      receipt={{ fileName: transferNumber }}
    />
  )
}
