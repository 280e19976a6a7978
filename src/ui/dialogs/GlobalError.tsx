import { useEffect, useEffectEvent, useRef } from 'react'
import type { ApiError } from '@/api/apiError'
import { alerts } from '@/platform/alerts'

type Props = {
  /** Empty while there is none. */
  error: ApiError
  /** Acknowledges the error, as soon as it is met. */
  handler: (code: ApiError['code']) => void
}

/**
 * Tells of an error that no screen handles. One that arrives while an alert is open is dropped, unless it must be read and
 * the customer is not about to read the same.
 */
export function DGlobalError({ error, handler }: Props) {
  const open = useRef(new Set<string>())
  const acknowledge = useEffectEvent(handler)

  useEffect(() => {
    if (Object.keys(error).length === 0) return
    const { message: title = '', coreMessages = [] } = error
    const message = coreMessages.join('\n')
    const text = `${title}\n${message}`
    if (open.current.size === 0 || (error.mustBeRead && !open.current.has(text))) {
      open.current.add(text)
      alerts.show({ title, message, buttons: [{ text: 'OK', onPress: () => void open.current.delete(text) }] })
    }
    acknowledge(error.code)
  }, [error])

  return null
}

export default DGlobalError
