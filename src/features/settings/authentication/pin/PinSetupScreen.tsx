import { useEffect } from 'react'
import { useIntl } from 'react-intl'
import { useAuthError } from '@/features/access/auth/useAuthError'
import { setPin } from '@/features/access/setup/actions'
import { DSetupFormPin } from '@/features/access/setup/SetupFormPin'
import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getSessionProfile } from '@/reducers/profiles/selectors'
import ScrollView from '@/ui/form/ScrollView'
import { PIN_LENGTH } from '@/utils/constants'
import SettingsHeader from '../../SettingsHeader'

export default function DSettingsAuthenticationPinSetup() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate, goBack } = useNavigation()
  const userId = useAppSelector(state => state.session.user)
  const pinDefined = useAppSelector(state => getSessionProfile(state)?.settings.auth.setup.pin)
  const refusal = useAuthError()

  useEffect(() => {
    // Not an order, but as final as one: back must not lead into this form again.
    if (pinDefined)
      navigate('SettingsAuthenticationStatus', { type: 'pinSetup', status: 'success', isOrderFinished: true })
  }, [pinDefined, navigate])

  return (
    <>
      <SettingsHeader title={intl.formatMessage({ id: 'pin.access' })} onBackPress={goBack} />
      <ScrollView>
        <DSetupFormPin
          count={PIN_LENGTH}
          onSubmit={pin => dispatch(setPin(userId, pin))}
          errorMessage={refusal.message}
          resetErrors={refusal.reset}
        />
      </ScrollView>
    </>
  )
}
