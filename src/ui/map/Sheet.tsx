import { type ReactNode, useEffect } from 'react'
import { Animated, Easing, Platform, StyleSheet } from 'react-native'
import { useReducedMotion } from '@/platform/useReducedMotion'

type Props = {
  /** The distances from the parent's top at which the panel can rest. */
  snapPoints: readonly number[]
  /** It glides to this one, also when that point itself has moved. */
  snapIndex: number
  /** Where it starts. The panel keeps this equal to its offset, so that others can follow it. */
  animatedValue: Animated.Value
  children: ReactNode
}

const easing = Easing.out(Easing.cubic)

/** A panel of its parent's size that slides over it. */
export default function Sheet({ snapPoints, snapIndex, animatedValue, children }: Props) {
  const duration = useReducedMotion() ? 0 : 300
  const toValue = snapPoints[snapIndex] ?? 0

  useEffect(() => {
    const glide = Animated.timing(animatedValue, { toValue, duration, easing, useNativeDriver: Platform.OS !== 'web' })
    glide.start()
    return glide.stop
  }, [animatedValue, toValue, duration])

  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.sheet, { transform: [{ translateY: animatedValue }] }]}>
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({ sheet: { pointerEvents: 'box-none' } })
