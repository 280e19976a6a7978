import { useEffect, useEffectEvent } from 'react'
import type { TouchSensorProps } from './TouchSensor'

/** Mouse, pen, wheel and keyboard count as a finger does. A pointer that only hovers doesn't. */
export function TouchSensor({ onTouch, children }: TouchSensorProps) {
  const notice = useEffectEvent(onTouch)

  useEffect(() => {
    const subscription = new AbortController()
    const options = { capture: true, passive: true, signal: subscription.signal }
    for (const type of ['pointerdown', 'touchmove', 'wheel', 'keydown']) addEventListener(type, () => notice(), options)
    addEventListener('pointermove', ({ buttons }) => buttons > 0 && notice(), options)
    return () => subscription.abort()
  }, [])

  return children
}
