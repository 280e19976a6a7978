import { useIntl } from 'react-intl'
import { Permissions } from '@/api/Permissions'
import type { ProfileDetails } from '@/api/records/users'
import { usePermissions } from '@/features/access/session/PermissionGate'
import { getCountries } from '@/features/settings/countries/actions'
import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useAttempt } from '@/ui/screen/useAttempt'
import { DSettingsRow } from '../SettingsRow'
import { formatPhone } from './phone'

export function ContactRows({ details, isCorporate }: { details: ProfileDetails; isCorporate: boolean }) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const { navigate } = useNavigation()
  const hasCountries = useAppSelector(state => state.countries.length > 0)
  const disableEdit = !usePermissions().includes(Permissions.UpdateUserDetails) || isCorporate
  const showsSmsPhone = isCorporate && details.phoneForSms !== ''

  async function onPhonePress() {
    if (hasCountries || (await attempt(dispatch(getCountries())))) navigate('SettingsProfilePhone')
  }

  return (
    <>
      <DSettingsRow
        testID="SettingsProfileEmail"
        label={intl.formatMessage({ id: 'settings.profile.email' })}
        value={details.email}
        disabled={disableEdit}
        onPress={() => navigate('SettingsProfileEmail')}
      />
      <DSettingsRow
        testID="SettingsProfilePhone"
        label={intl.formatMessage({ id: 'settings.profile.phone' })}
        value={formatPhone(details.phone)}
        disabled={disableEdit}
        last={isCorporate && !showsSmsPhone}
        onPress={onPhonePress}
      />
      {showsSmsPhone && (
        <DSettingsRow
          testID="phoneForSms"
          label={intl.formatMessage({ id: 'settings.profile.phoneForSms' })}
          value={formatPhone(details.phoneForSms)}
          last
        />
      )}
      {!isCorporate && (
        <DSettingsRow
          testID="SettingsProfileObservations"
          label={intl.formatMessage({ id: 'settings.profile.observations' })}
          value={details.observations}
          disabled={disableEdit}
          last
          onPress={() => navigate('SettingsProfileObservations')}
        />
      )}
    </>
  )
}
