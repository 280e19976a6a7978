import { useEffect, useEffectEvent, useState } from 'react'
import { useIntl } from 'react-intl'
import { Platform } from 'react-native'
import { biometrics } from '@/platform/biometrics'
import { debugLog } from '@/platform/debugLog'
import Prompt from './Prompt'

type Props = {
  description: string
  onSuccess: () => void
  /** The read has ended without a recognised finger: the customer gave up, or the sensor did. */
  onCancel?: () => void
  /** Ahead of `onCancel`, when it was the sensor: it has locked itself, or can't be used. */
  onFailure?: () => void
}

/** Reads the sensor once, when it mounts. An owner that wants another read mounts it again. */
export default function Scanner({ description, onSuccess, onCancel, onFailure }: Props) {
  const intl = useIntl()
  const [cancel, setCancel] = useState<() => void>()

  const authenticate = useEffectEvent(() =>
    biometrics.authenticate({ description, cancelLabel: intl.formatMessage({ id: 'android.fingerprint.prompt' }) }),
  )
  const reportFailure = useEffectEvent(() => onFailure?.())
  const report = useEffectEvent((recognised: boolean) => (recognised ? onSuccess() : onCancel?.()))

  useEffect(() => {
    let stage: 'asking' | 'reading' | 'over' = 'asking'

    function stop() {
      if (stage === 'reading') biometrics.release()
      stage = 'over'
    }

    function finish(recognised: boolean) {
      if (stage === 'over') return
      stop()
      setCancel(undefined)
      report(recognised)
    }

    async function read() {
      if (!(await biometrics.sensorType())) throw new Error('No fingerprint sensor is usable')
      if (stage === 'over') return
      stage = 'reading'
      setCancel(() => () => finish(false))
      finish((await authenticate()) === 'recognised')
    }

    read().catch(error => {
      debugLog('Error on authenticate by fingerprint:', error)
      if (stage !== 'over') reportFailure()
      finish(false)
    })
    return stop
  }, [])

  return Platform.OS === 'android' && <Prompt visible={Boolean(cancel)} description={description} onCancel={cancel} />
}
