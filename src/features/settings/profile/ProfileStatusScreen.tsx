/*
 * Tells how the change of one detail ended. The status is passed into both messages, so each can
 * word success and refusal differently, and the two are joined into one sentence.
 */
import { useIntl } from 'react-intl'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import StatusMessage from '@/features/orders/transaction/status/StatusMessage'
import { reset } from '@/navigation/actions'
import { useNavigation, useParams } from '@/navigation/hooks'

export default function DSettingsProfileStatus() {
  const intl = useIntl()
  // This dispatch belongs to the navigation, not to the store.
  const { dispatch } = useNavigation()
  const { fieldType, status } = useParams<'SettingsProfileStatus'>()
  const subject = intl.formatMessage({ id: `settings.profile.edit.${fieldType}` }, { status })
  const outcome = intl.formatMessage({ id: 'settings.profile.edit.field.status' }, { status })

  return (
    <StatusScreen
      message={intl.formatMessage({ id: 'settings.profile.edit.status' })}
      messageComponent={<StatusMessage>{`${subject} ${outcome}`}</StatusMessage>}
      wayOut={{
        title: intl.formatMessage({ id: 'settings.profile' }),
        // Resetting Settings to this single route keeps the finished form from staying beneath the
        // menu.
        onPress: () => dispatch(reset('Settings', [{ routeName: 'SettingsProfile' }])),
      }}
    />
  )
}
