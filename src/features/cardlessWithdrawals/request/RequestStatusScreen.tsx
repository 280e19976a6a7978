import { useIntl } from 'react-intl'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import StatusMessage from '@/features/orders/transaction/status/StatusMessage'
import { useNavigation, useParams } from '@/navigation/hooks'
import { pendingText } from '../pendingText'
import { restartAt } from '../restartAt'
import SuccessStatus from './SuccessStatus'

export default function DCardlessWithdrawalStatusContainer() {
  const intl = useIntl()
  const { dispatch, goBack } = useNavigation()
  const { status, pending, error, cardNumber } = useParams<'CardlessWithdrawalStatus'>()

  const startAfresh = () =>
    dispatch(restartAt(cardNumber, { routeName: 'CardlessWithdrawalRequest', params: { cardNumber } }))
  if (status === 'success') return <SuccessStatus onPressBack={startAfresh} />

  const message = intl.formatMessage({ id: 'cardless.request' })
  const isRefused = status === 'error' && !pending && !error?.unknownOutcome
  return (
    <StatusScreen
      message={message}
      resultStatus={pending ? 'pending' : status}
      messageComponent={
        pending?.type && <StatusMessage>{`${message}\n${pendingText(pending.type, intl)}`}</StatusMessage>
      }
      wayOut={{
        title: intl.formatMessage({ id: 'cardless.newWithdrawal' }),
        onPress: isRefused ? goBack : startAfresh,
      }}
    />
  )
}
