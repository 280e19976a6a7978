/*
 * Shows the one changed field before it is confirmed, taking its value from the route's
 * parameters: a boolean reads as yes or no, and other values appear exactly as sent.
 */
import { useIntl } from 'react-intl'
import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import { useParams } from '@/navigation/hooks'

export default function DSettingsProfileSummary() {
  const intl = useIntl()
  const { fields, fieldType } = useParams<'SettingsProfileSummary'>()
  const label = intl.formatMessage({ id: `settings.profile.${fieldType}` })
  const sent = fields[fieldType]
  const value = typeof sent === 'boolean' ? intl.formatMessage({ id: sent ? 'app.yes' : 'app.no' }) : sent

  return <SummaryScreen title={label} steps={2} extraData={[{ label, value }]} />
}
