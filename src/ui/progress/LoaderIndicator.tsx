/*
 * Draws three arcs, one inside the other, that spin for as long as the component is mounted. A
 * single animated value runs from 0 to 1 each second, and each arc derives its own rotation from
 * it, so they cannot drift apart.
 */
import { useEffect, useState } from 'react'
import { Easing, Platform, StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { Animated } from '@/platform/Animated'
import { inject, type Themed } from '@/theme/inject'
import { scale } from '@/theme/scaling'
import { type ColorName, namedColor } from '@/ui/base/namedColor'

const side = scale.vertical(64)

/**
 * Drawn for a view box of 100 by 100, which `Svg` scales to `side`.
 */
const paths = {
  outer:
    'M31.6,3.5C5.9,13.6-6.6,42.7,3.5,68.4c10.1,25.7,39.2,38.3,64.9,28.1l-3.1-7.9c-21.3,8.4-45.4-2-53.8-23.3c-8.4-21.3,2-45.4,23.3-53.8L31.6,3.5z',
  middle:
    'M82,35.7C74.1,18,53.4,10.1,35.7,18S10.1,46.6,18,64.3l7.6-3.4c-6-13.5,0-29.3,13.5-35.3s29.3,0,35.3,13.5L82,35.7z',
  inner:
    'M42.3,39.6c5.7-4.3,13.9-3.1,18.1,2.7c4.3,5.7,3.1,13.9-2.7,18.1l4.1,5.5c8.8-6.5,10.6-19,4.1-27.7c-6.5-8.8-19-10.6-27.7-4.1L42.3,39.6z',
}

type Props = { outerBarColor?: ColorName; middleBarColor?: ColorName; innerBarColor?: ColorName }

export function DLoaderIndicator({
  outerBarColor = 'primary',
  middleBarColor = 'dark-light',
  innerBarColor = 'dark-lighter',
  theme,
}: Themed<Props>) {
  // Kept in state, so that a new render goes on with the same value and the turn doesn't jump.
  const [turn] = useState(() => new Animated.Value(0))

  useEffect(() => {
    // The loop has no end. Counted as an interaction, it would hold up all work that waits for
    // interactions to finish.
    const spin = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1000,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: Platform.OS !== 'web',
      }),
    )
    spin.start()
    return () => spin.stop()
  }, [turn])

  // Views turn, not groups of the drawing: that goes on while the script is busy with a reply.
  const bar = (path: string, color: ColorName, fullTurn: '360deg' | '-360deg') => {
    // At 0.25 the outer bars stand at 90 degrees and the inner one at -90. A full turn ends where
    // it began, so the restart from 0 doesn't show.
    const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', fullTurn] })
    return (
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ rotate }] }]}>
        <Svg width={side} height={side} viewBox="0 0 100 100">
          <Path d={path} fill={namedColor(theme, color)} />
        </Svg>
      </Animated.View>
    )
  }

  return (
    <View aria-hidden style={{ width: side, height: side }}>
      {bar(paths.outer, outerBarColor, '360deg')}
      {bar(paths.middle, middleBarColor, '360deg')}
      {bar(paths.inner, innerBarColor, '-360deg')}
    </View>
  )
}
DLoaderIndicator.displayName = 'LoaderIndicator'

export default inject(DLoaderIndicator)
