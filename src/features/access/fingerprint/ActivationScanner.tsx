import { useIntl } from 'react-intl'
import { alertProblem } from '@/reducers/alertProblem'
import { useAppDispatch } from '@/reducers/hooks'
import Scanner from './Scanner'
import { useSensorName } from './useSensorName'

type Props = { onSuccess: (lock: string) => void; onCancel: () => void }

/** Reads the finger that switches the login by fingerprint on. A press asked for it, so a locked sensor is told of. */
export function ActivationScanner(props: Props) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const biometrics = useSensorName()
  return (
    <Scanner
      {...props}
      description={intl.formatMessage({ id: 'setup.fingerprint.modal.subtitle' }, { biometrics })}
      onFailure={() => dispatch(alertProblem('error.sensor'))}
    />
  )
}
