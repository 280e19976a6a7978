import { useCallback, useInsertionEffect, useRef } from 'react'

/** A function that never changes and always runs the latest `callback`. For events and effects, not for drawing. */
export function useSteadyCallback<Inputs extends unknown[], Result>(callback: (...inputs: Inputs) => Result) {
  const latest = useRef(callback)
  useInsertionEffect(() => {
    latest.current = callback
  })
  return useCallback((...inputs: Inputs) => latest.current(...inputs), [])
}
