import { useIntl } from 'react-intl'
import { ScrollView } from 'react-native'
import { useNavigation } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { disableLoginMethod } from '@/reducers/profiles/actions'
import { getSessionProfile } from '@/reducers/profiles/selectors'
import OptionsList from '@/ui/lists/OptionsList'
import SettingsHeader from '../../SettingsHeader'
import { DSettingsSwitchRow } from '../../SettingsSwitchRow'

export default function DSettingsAuthenticationPinMenu() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate, goBack } = useNavigation()
  const profile = useAppSelector(getSessionProfile)
  usePreload('SettingsAuthenticationPinSetup', 'SettingsAuthenticationPinChange', 'SettingsPinChangeStepZero')
  if (!profile) return null

  const { userId, settings } = profile
  const hasPin = settings.auth.setup.pin
  const hasPinDefaultLogin = !settings.auth.disabled.pin

  function onSetupPin(active: boolean) {
    if (hasPin) dispatch(disableLoginMethod(userId, 'pin', !active))
    else navigate('SettingsAuthenticationPinSetup')
  }

  return (
    <>
      <SettingsHeader title={intl.formatMessage({ id: 'pin.access' })} onBackPress={goBack} />
      <ScrollView alwaysBounceVertical={false}>
        <DSettingsSwitchRow
          testID="pinLogin"
          label={intl.formatMessage({ id: 'pin.access' })}
          message={hasPin ? undefined : intl.formatMessage({ id: 'settings.authentication.pin.message' })}
          active={hasPin && hasPinDefaultLogin}
          onChange={onSetupPin}
        />
        {hasPin && (
          <OptionsList.Item
            testID="SettingsAuthenticationPinChange"
            title={intl.formatMessage({ id: 'settings.authentication.pin' })}
            isSubOption
            isLast
            disabled={!hasPinDefaultLogin}
            onPress={() => navigate('SettingsAuthenticationPinChange')}
          />
        )}
      </ScrollView>
    </>
  )
}
