import { useEffect, useState } from 'react'
import { AppState } from 'react-native'

/** How often the customer has come back to the application. A glance at the phone's notices is no return. */
export function useReturns() {
  const [returns, setReturns] = useState(0)

  useEffect(() => {
    let isAway = false
    const changes = AppState.addEventListener('change', state => {
      if (state === 'active' && isAway) setReturns(count => count + 1)
      if (state !== 'inactive') isAway = state === 'background'
    })
    return () => changes.remove()
  }, [])

  return returns
}
