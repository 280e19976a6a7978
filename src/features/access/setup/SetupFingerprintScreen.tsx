import { useState } from 'react'
import { ActivationScanner } from '@/features/access/fingerprint/ActivationScanner'
import FingerprintForm from '@/features/access/fingerprint/FingerprintForm'
import { setupFingerprint, skipSetupFingerprint } from '@/reducers/profiles/actions'
import { SetupStep } from './SetupStep'
import { useSetupStep } from './useSetupStep'

export default function DFingerprintContainer() {
  const { userId, goOn } = useSetupStep()
  const [isReading, setReading] = useState(false)

  return (
    <SetupStep testID="setupFingerprint" onNext={() => goOn(skipSetupFingerprint(userId))}>
      <FingerprintForm read={() => setReading(true)} />
      {isReading && (
        <ActivationScanner
          onSuccess={lock => goOn(setupFingerprint(userId, true, lock))}
          onCancel={() => setReading(false)}
        />
      )}
    </SetupStep>
  )
}
