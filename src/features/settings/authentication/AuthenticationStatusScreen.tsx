import { useIntl } from 'react-intl'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import { useNavigation, useParams } from '@/navigation/hooks'

export default function DSettingsAuthenticationStatus() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const { type } = useParams<'SettingsAuthenticationStatus'>()

  return (
    <StatusScreen
      message={intl.formatMessage({ id: `settings.authentication.status.${type}` })}
      wayOut={{
        title: intl.formatMessage({ id: 'settings.authentication' }),
        // Drops the screens above the menu, and with them what was typed.
        onPress: () => navigate('SettingsAuthenticationMenu'),
      }}
    />
  )
}
