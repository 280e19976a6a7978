import { useSyncExternalStore } from 'react'
import type { Size } from './applicationSize'

// The page's own style gives the body a phone's size in a wide window.
const measure = (): Size => ({ width: document.body.clientWidth, height: document.body.clientHeight })

let size = measure()
addEventListener('resize', () => {
  size = measure()
})

function subscribe(listener: () => void) {
  addEventListener('resize', listener)
  return () => removeEventListener('resize', listener)
}

export const getApplicationSize = () => size
export const getScreenSize = getApplicationSize
export const useApplicationSize = () => useSyncExternalStore(subscribe, getApplicationSize)
