import { useIntl } from 'react-intl'
import { Permissions } from '@/api/Permissions'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import { reset } from '@/navigation/actions'
import { useNavigation, useParams } from '@/navigation/hooks'

export default function DRequestSavingsStatus() {
  const intl = useIntl()
  const { dispatch } = useNavigation()
  const { newTermAccount } = useParams<'RequestSavingStatus'>()

  return (
    <StatusScreen
      message={intl.formatMessage({ id: 'requestSavings.products.header.title' })}
      details={[{ label: intl.formatMessage({ id: 'requestSavings.status.newAccountNumber' }), value: newTermAccount }]}
      wayOut={{
        title: intl.formatMessage({ id: 'requestSavings.status.newRequest' }),
        onPress: () => dispatch(reset('RequestSaving', [{ routeName: 'RequestSavingProduct' }])),
      }}
      onward={{
        title: intl.formatMessage({ id: 'requestSavings.status.termAccounts' }),
        to: { routeName: 'TermAccounts' },
      }}
      receipt={{ fileName: newTermAccount, permissions: [Permissions.CreateTermAccountReport] }}
    />
  )
}
