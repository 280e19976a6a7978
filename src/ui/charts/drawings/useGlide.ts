import { useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { useReducedMotion } from '@/platform/useReducedMotion'

/** Figures on their way to `targets`, from `start` at first and from where they stand after each change. */
export function useGlide(targets: number[], duration: number, start = targets) {
  const isStill = useReducedMotion()
  const [shown, show] = useState(start)
  const latest = useRef({ shown, targets })
  latest.current = { shown, targets }
  const destination = targets.join()

  useEffect(() => {
    const { shown: from, targets: to } = latest.current
    if (isStill || from.join() === destination) return
    const progress = new Animated.Value(0)
    progress.addListener(({ value }) => show(to.map((end, at) => end + ((from[at] ?? end) - end) * (1 - value))))
    const glide = Animated.timing(progress, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: false })
    glide.start()
    return () => glide.stop()
  }, [destination, duration, isStill])

  return isStill ? targets : targets.map((target, at) => shown[at] ?? target)
}
