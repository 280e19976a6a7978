/*
 * Turns a boolean into an animated number, which `between` then maps onto the range a style needs:
 * halfway, 0 to 200 gives 100.
 */
import { useEffect, useRef, useState } from 'react'
import { Easing, Platform } from 'react-native'
import { Animated } from '@/platform/Animated'
import { useReducedMotion } from '@/platform/useReducedMotion'

/** Glides between 0 and 1 as `on` changes; at first it is simply there. */
export function useProgress(on: boolean, time: number) {
  const duration = useReducedMotion() ? 0 : time
  const target = on ? 1 : 0
  const [progress] = useState(() => new Animated.Value(target))
  const heading = useRef(target)

  useEffect(() => {
    // The effect also runs on mount and when only `duration` changes. Without this check it would
    // start an animation to where the value is already heading.
    if (heading.current === target) return
    heading.current = target
    const easing = Easing.inOut(Easing.cubic)
    Animated.timing(progress, { toValue: target, duration, easing, useNativeDriver: Platform.OS !== 'web' }).start()
  }, [progress, target, duration])

  return progress
}

export const between = (progress: Animated.Value, from: number, to: number) =>
  progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] })
