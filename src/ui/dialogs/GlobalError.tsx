import { useEffect, useEffectEvent, useRef } from 'react'
import type { ApiError } from '@/api/apiError'
import { alerts } from '@/platform/alerts'

type Props = {
  /** Empty while there is none. */
  error: ApiError
  /** Acknowledges the error, as soon as it is met. */
  handler: (code: ApiError['code']) => void
}

/** Tells of an error that no screen handles. One that arrives while an alert is open is dropped, unless it must be read. */
export function DGlobalError({ error, handler }: Props) {
  const hasAlert = useRef(false)
  const acknowledge = useEffectEvent(handler)

  useEffect(() => {
    if (Object.keys(error).length === 0) return
    if (!hasAlert.current || error.mustBeRead) {
      hasAlert.current = true
      const onPress = () => {
        hasAlert.current = false
      }
      alerts.show({
        title: error.message ?? '',
        message: error.coreMessages?.join('\n') ?? '',
        buttons: [{ text: 'OK', onPress }],
      })
    }
    acknowledge(error.code)
  }, [error])

  return null
}

export default DGlobalError
