import { useIntl } from 'react-intl'
import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import { useParams } from '@/navigation/hooks'
import { formatPhone } from './phone'

export default function DSettingsProfileSummary() {
  const intl = useIntl()
  const { fields, fieldType } = useParams<'SettingsProfileSummary'>()
  const label = intl.formatMessage({ id: `settings.profile.${fieldType}` })
  const sent = fieldType === 'phone' ? formatPhone(fields.phone) : fields[fieldType]
  const value = typeof sent === 'boolean' ? intl.formatMessage({ id: sent ? 'app.yes' : 'app.no' }) : sent?.trim()

  return <SummaryScreen title={label} steps={2} extraData={[{ label, value }]} />
}
