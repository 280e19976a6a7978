import { type ComponentProps, type ReactNode, useEffect, useState } from 'react'
import { type EasingFunction, Platform } from 'react-native'
import { Animated } from '@/platform/Animated'
import { getApplicationSize } from '@/platform/applicationSize'
import { useReducedMotion } from '@/platform/useReducedMotion'
import type { Route } from '../types'

export type Transition = {
  duration: number
  easing: EasingFunction
  /** The look of the new screen while `progress` runs from 0 to 1. */
  style(scene: {
    progress: Animated.Value
    height: number
    stack: Route[]
  }): ComponentProps<typeof Animated.View>['style']
}

type Props = { transition: Transition; stack: Route[]; children: ReactNode }

export function Entering({ transition, stack, children }: Props) {
  const [progress] = useState(() => new Animated.Value(0))
  const [style] = useState(() => transition.style({ progress, height: getApplicationSize().height, stack }))

  const isReduced = useReducedMotion()
  useEffect(() => {
    const { easing } = transition
    const duration = isReduced ? 0 : transition.duration
    const entry = Animated.timing(progress, { toValue: 1, duration, easing, useNativeDriver: Platform.OS !== 'web' })
    entry.start()
    return () => entry.stop()
  }, [progress, transition, isReduced])

  return <Animated.View style={[{ flex: 1 }, style]}>{children}</Animated.View>
}
