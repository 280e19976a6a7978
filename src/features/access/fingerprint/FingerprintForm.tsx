import { useIntl } from 'react-intl'
import { StepOffer } from '@/features/access/setup/StepOffer'
import { useSensorName } from './useSensorName'

/** Explains the login by fingerprint, and offers to set it up. */
export function DFingerprintForm({ read }: { read: () => void }) {
  const intl = useIntl()
  const biometrics = useSensorName()

  return (
    <StepOffer
      title={biometrics}
      message={intl.formatMessage({ id: 'setup.fingerprint.subtitle' }, { biometrics })}
      icon="fingerprint"
      testID="activate"
      onActivate={read}
    />
  )
}
DFingerprintForm.displayName = 'FingerprintForm'

export default DFingerprintForm
