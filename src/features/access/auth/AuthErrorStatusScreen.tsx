import { useIntl } from 'react-intl'
import StatusDetails from '@/features/orders/transaction/status/StatusDetails'
import StatusHeader from '@/features/orders/transaction/status/StatusHeader'
import StatusMessage from '@/features/orders/transaction/status/StatusMessage'
import StatusResult from '@/features/orders/transaction/status/StatusResult'
import StatusWrapper from '@/features/orders/transaction/status/StatusWrapper'
import { useNavigation, useParams } from '@/navigation/hooks'

/** What the bank said of a refused login, but for its last message, which is not shown. */
export default function DAuthErrorStatus() {
  const intl = useIntl()
  const { goBack } = useNavigation()
  const { errors } = useParams<'AuthErrorStatus'>()
  const message = <StatusMessage>{intl.formatMessage({ id: 'auth.error' })}</StatusMessage>

  return (
    <>
      <StatusHeader status="error" titleLeft={intl.formatMessage({ id: 'app.back' })} actionLeft={goBack} />
      <StatusWrapper
        result={<StatusResult status="error" messageComponent={message} />}
        details={<StatusDetails status="error" details={errors.slice(0, -1)} />}
      />
    </>
  )
}
