import { useEffect, useEffectEvent, useState } from 'react'
import { useIntl } from 'react-intl'
import { Platform } from 'react-native'
import { biometrics } from '@/platform/biometrics'
import { debugLog } from '@/platform/debugLog'
import { foreground } from '@/platform/foreground'
import Prompt from './Prompt'

type Props = {
  description: string
  /** Of an earlier read. The fingers that the phone has learned since don't count. */
  lock?: string
  /** Gives the lock for the next read. */
  onSuccess: (lock: string) => void
  /** The read has ended without a recognised finger: the customer gave up, or the sensor did. */
  onCancel?: () => void
  /** Ahead of `onCancel`, when it was the sensor: it has locked itself, or can't be used. */
  onFailure?: () => void
  /** Ahead of `onCancel`, when the lock opens for no finger any more. */
  onOutdated?: () => void
}

/** Reads the sensor once, when it mounts. An owner that wants another read mounts it again. */
export default function Scanner({ description, lock, onSuccess, onCancel, onFailure, onOutdated }: Props) {
  const intl = useIntl()
  const [cancel, setCancel] = useState<() => void>()

  const authenticate = useEffectEvent(() =>
    biometrics.authenticate(
      { description, cancelLabel: intl.formatMessage({ id: 'android.fingerprint.prompt' }) },
      lock,
    ),
  )
  const reportFailure = useEffectEvent(() => onFailure?.())
  const reportOutdated = useEffectEvent(() => onOutdated?.())
  const report = useEffectEvent((opened?: string) => (opened ? onSuccess(opened) : onCancel?.()))

  useEffect(() => {
    let stage: 'asking' | 'reading' | 'over' = 'asking'

    function stop() {
      if (stage === 'reading') biometrics.release()
      stage = 'over'
    }

    function finish(opened?: string) {
      if (stage === 'over') return
      stop()
      setCancel(undefined)
      report(opened)
    }

    async function read() {
      if (!(await biometrics.sensorType())) throw new Error('No fingerprint sensor is usable')
      // One that Android drops is never answered, and its secure store opens no other until the application is killed.
      await new Promise<void>(foreground.whenThere)
      if (stage === 'over') return
      stage = 'reading'
      setCancel(() => () => finish())
      const answer = await authenticate()
      if (answer === 'outdated' && stage === 'reading') reportOutdated()
      finish(typeof answer === 'object' ? answer.lock : undefined)
    }

    read().catch(error => {
      debugLog('Error on authenticate by fingerprint:', error)
      if (stage !== 'over') reportFailure()
      finish()
    })
    return stop
  }, [])

  return Platform.OS === 'android' && <Prompt visible={Boolean(cancel)} description={description} onCancel={cancel} />
}
