import { useEffect, useEffectEvent, useState } from 'react'
import { Platform } from 'react-native'
import { Animated } from '@/platform/Animated'

type Options = { duration: number; easing?: (time: number) => number; onGone?: () => void }

/** `progress` glides to 1 while `wanted` and back to 0 after; `present` holds until it has arrived there. */
export function usePresence(wanted: boolean, { duration, easing, onGone }: Options) {
  const [progress] = useState(() => new Animated.Value(0))
  const [present, setPresent] = useState(wanted)
  if (wanted && !present) setPresent(true)

  const leave = useEffectEvent(() => {
    setPresent(false)
    onGone?.()
  })

  useEffect(() => {
    if (!present) return
    let current = true
    const glide = Animated.timing(progress, {
      toValue: wanted ? 1 : 0,
      duration,
      easing,
      useNativeDriver: Platform.OS !== 'web',
    })
    // Also when cut short, or what is on its way out would stay for ever.
    glide.start(() => {
      if (!current) return
      if (wanted) progress.setValue(1)
      else leave()
    })
    return () => {
      current = false
      glide.stop()
    }
  }, [wanted, present, progress, duration, easing])

  return { present, progress }
}
