/*
 * Shows a person's own details, read-only, as a list of labelled values. It sends no request: the
 * values are whatever state.profiles.details holds at that moment, so a change in the store
 * redraws them. The address and the birth date are turned into text first, the rest goes to the
 * view as it is held.
 */
import { useIntl } from 'react-intl'
import { useAppSelector } from '@/reducers/hooks'
import { formatDay } from '@/utils/formatters'
import { DetailsView } from './DetailsView'
import { formatAddress } from './formatDetails'

export default function DSettingsProfilePersonalData() {
  const intl = useIntl()
  const details = useAppSelector(state => state.profiles.details)
  return (
    <DetailsView
      titleId="settings.profile.personalData"
      data={[
        { labelId: 'settings.profile.name', value: details.name },
        { labelId: 'settings.profile.address', value: formatAddress(details) },
        { labelId: 'settings.profile.birthDate', value: formatDay(details.birthDate, intl), mayBeBlank: true },
        { labelId: 'settings.profile.nationality', value: details.nationality, half: true },
        { labelId: 'settings.profile.placeOfBirth', value: details.placeOfBirth, half: true },
        { labelId: 'settings.profile.civilStatus', value: details.civilStatus },
      ]}
    />
  )
}
