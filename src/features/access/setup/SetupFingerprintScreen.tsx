import { useState } from 'react'
import { useIntl } from 'react-intl'
import FingerprintForm from '@/features/access/fingerprint/FingerprintForm'
import Scanner from '@/features/access/fingerprint/Scanner'
import { useSensorName } from '@/features/access/fingerprint/useSensorName'
import { setupFingerprint, skipSetupFingerprint } from '@/reducers/profiles/actions'
import { SetupStep } from './SetupStep'
import { useSetupStep } from './useSetupStep'

export default function DFingerprintContainer() {
  const intl = useIntl()
  const biometrics = useSensorName()
  const { userId, goOn } = useSetupStep()
  const [isReading, setReading] = useState(false)

  return (
    <SetupStep testID="setupFingerprint" onNext={() => goOn(skipSetupFingerprint(userId))}>
      <FingerprintForm read={() => setReading(true)} />
      {isReading && (
        <Scanner
          description={intl.formatMessage({ id: 'setup.fingerprint.modal.subtitle' }, { biometrics })}
          onSuccess={() => goOn(setupFingerprint(userId, true))}
          onCancel={() => setReading(false)}
        />
      )}
    </SetupStep>
  )
}
