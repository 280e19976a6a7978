import { useSyncExternalStore } from 'react'
import { today } from './days'

function everySecond(look: () => void) {
  const timer = setInterval(look, 1000)
  return () => clearInterval(timer)
}

/** Draws again what shows or sends days that follow from today, when it stands open over midnight. */
export const useToday = () => useSyncExternalStore(everySecond, today)
