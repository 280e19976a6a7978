import { useEffect, useRef } from 'react'

/** For what comes late: `current` says whether the customer has left the component that asked for it. */
export function useIsGone() {
  const isGone = useRef(false)
  useEffect(() => {
    isGone.current = false
    return () => {
      isGone.current = true
    }
  }, [])
  return isGone
}
