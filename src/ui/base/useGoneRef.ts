import { useEffect, useRef } from 'react'

/** For what comes late: `current` says whether the customer has left the component that asked for it. */
export function useGoneRef() {
  const gone = useRef(false)
  useEffect(() => {
    gone.current = false
    return () => {
      gone.current = true
    }
  }, [])
  return gone
}
