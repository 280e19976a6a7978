import { useState } from 'react'
import { useIntl } from 'react-intl'
import { ActivationScanner } from '@/features/access/fingerprint/ActivationScanner'
import { useSensorName } from '@/features/access/fingerprint/useSensorName'
import { useNavigation, useRouteEvent } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { setupFingerprint } from '@/reducers/profiles/actions'
import { getSessionProfile } from '@/reducers/profiles/selectors'
import OptionsList from '@/ui/lists/OptionsList'
import SettingsHeader from '../SettingsHeader'
import { DSettingsSwitchRow } from '../SettingsSwitchRow'

const password = { routeName: 'SettingsAuthenticationPassword', titleId: 'settings.authentication.password' } as const
const key = {
  routeName: 'SettingsAuthenticationConfirmation',
  titleId: 'settings.authentication.confirmation',
} as const
const pin = { routeName: 'SettingsAuthenticationPin', titleId: 'settings.authentication.pin' } as const

export default function DSettingsAuthenticationMenu() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate, goBack } = useNavigation()
  const profile = useAppSelector(getSessionProfile)
  const hasSensor = useAppSelector(state => state.system.biometrics?.available)
  const biometrics = useSensorName()
  const [showBiometricsPrompt, setShowBiometricsPrompt] = useState(false)
  const closePrompt = () => setShowBiometricsPrompt(false)
  useRouteEvent('willBlur', closePrompt)
  usePreload(password.routeName, pin.routeName, 'SettingsAuthenticationStatus')
  if (!profile) return null

  const { userId, confirmationType, settings } = profile

  function onBiometricsChange(active: boolean) {
    if (active) setShowBiometricsPrompt(true)
    else dispatch(setupFingerprint(userId, false))
  }

  function onRecognised(lock: string) {
    dispatch(setupFingerprint(userId, true, lock))
    closePrompt()
  }

  return (
    <>
      <SettingsHeader title={intl.formatMessage({ id: 'settings.authentication' })} onBackPress={goBack} />
      <OptionsList
        data={confirmationType === 'confirmationKey' ? [password, key, pin] : [password, pin]}
        renderItem={({ routeName, titleId }, isLast) => (
          <OptionsList.Item
            key={routeName}
            testID={routeName}
            title={intl.formatMessage({ id: titleId })}
            isSubOption
            isLast={isLast && !hasSensor}
            onPress={() => navigate(routeName)}
          />
        )}
        ListFooterComponent={
          hasSensor && (
            <DSettingsSwitchRow
              testID="biometrics"
              label={biometrics}
              message={intl.formatMessage({ id: 'settings.authentication.fingerprint.message' }, { biometrics })}
              active={settings.auth.setup.fingerprint}
              onChange={onBiometricsChange}
            />
          )
        }
      />
      {showBiometricsPrompt && <ActivationScanner onSuccess={onRecognised} onCancel={closePrompt} />}
    </>
  )
}
