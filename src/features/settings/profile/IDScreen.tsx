import { useIntl } from 'react-intl'
import { useAppSelector } from '@/reducers/hooks'
import { formatDay } from '@/utils/formatters'
import { DetailsView } from './DetailsView'

export default function DSettingsProfileID() {
  const intl = useIntl()
  const id = useAppSelector(state => state.profiles.details.identification)
  return (
    <DetailsView
      titleId="settings.profile.identification"
      data={[
        { labelId: 'settings.profile.document', value: id?.document },
        { labelId: 'settings.profile.documentNumber', value: id?.number },
        { labelId: 'settings.profile.issueLocation', value: id?.issueLocation },
        { labelId: 'settings.profile.issueDate', value: formatDay(id?.issueDate, intl), half: true },
        { labelId: 'settings.profile.expirationDate', value: formatDay(id?.expirationDate, intl), half: true },
      ]}
    />
  )
}
