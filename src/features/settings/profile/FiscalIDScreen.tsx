import { useAppSelector } from '@/reducers/hooks'
import { DetailsView } from './DetailsView'

export default function DSettingsProfileFiscalID() {
  const id = useAppSelector(state => state.profiles.details.fiscalIdentification)
  return (
    <DetailsView
      titleId="settings.profile.taxation"
      data={[
        { labelId: 'settings.profile.document', value: id?.document },
        { labelId: 'settings.profile.documentNumber', value: id?.number },
      ]}
    />
  )
}
