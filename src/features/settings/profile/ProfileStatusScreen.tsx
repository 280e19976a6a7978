import { useIntl } from 'react-intl'
import { View } from 'react-native'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import { reset } from '@/navigation/actions'
import { useNavigation, useParams } from '@/navigation/hooks'
import Text from '@/ui/base/Text'

export default function DSettingsProfileStatus() {
  const intl = useIntl()
  const { dispatch } = useNavigation()
  const { fieldType, status } = useParams<'SettingsProfileStatus'>()
  const subject = intl.formatMessage({ id: `settings.profile.edit.${fieldType}` }, { status })
  const outcome = intl.formatMessage({ id: 'settings.profile.edit.field.status' }, { status })

  return (
    <StatusScreen
      message={intl.formatMessage({ id: 'settings.profile.edit.status' })}
      messageComponent={
        <View role="status">
          <Text type="callout" align="center" numberOfLines={0}>{`${subject} ${outcome}`}</Text>
        </View>
      }
      wayOut={{
        title: intl.formatMessage({ id: 'settings.profile' }),
        onPress: () => dispatch(reset('SettingsProfile', [{ routeName: 'SettingsProfileMenu' }])),
      }}
    />
  )
}
