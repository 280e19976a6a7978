/*
 * Shows a value as a share of a maximum, by a fill that moves over a track. The fill's width is in
 * layout units, so nothing moves until the track has reported its own width. From then on a change
 * of the share or of the track's width sends the fill to its new place, at once or in a glide.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Animated } from '@/platform/Animated'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { type Spacing, spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'

export type ProgressBarProps = {
  max: number
  value: number
  animated?: boolean
  height?: Spacing
  progressColor?: string
  backgroundColor?: string
  /** The fill's width at the start, in layout units. */
  initialValue?: number
  'aria-label'?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export function DProgressBar({
  max,
  value,
  animated = true,
  initialValue = 0,
  'aria-label': label,
  style,
  children,
}: Themed<ProgressBarProps, typeof styles>) {
  const [fillWidth] = useState(() => new Animated.Value(initialValue))
  const [trackWidth, setTrackWidth] = useState<number>()
  // Kept between 0 and 1: 150 of 100 gives 1, and a negative value or a maximum of 0 gives 0
  // instead of a division by zero.
  const share = max > 0 && value > 0 ? Math.min(value / max, 1) : 0

  useEffect(() => {
    if (trackWidth === undefined) return
    // A share of 0.25 on a track 200 wide makes a fill of 50.
    const toValue = share * trackWidth
    if (!animated) return fillWidth.setValue(toValue)
    // The native driver can't animate a width.
    const move = Animated.timing(fillWidth, { toValue, duration: 800, useNativeDriver: false })
    move.start()
    // A newer target stops this move, and the next one starts from the width reached so far.
    return () => move.stop()
  }, [animated, fillWidth, share, trackWidth])

  return (
    <View onLayout={event => setTrackWidth(event.nativeEvent.layout.width)} style={[style.track, style.parent]}>
      {/* The role is the fill's: on the track it would hide a button among the children from screen readers. */}
      <Animated.View
        accessible
        role="progressbar"
        aria-label={label}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(share * 100)}
        style={[style.fill, { width: fillWidth }]}
      />
      {children}
    </View>
  )
}
DProgressBar.displayName = 'Progress.Bar'

const styles = (theme: Theme, { height = 'xs', progressColor, backgroundColor }: ProgressBarProps) =>
  StyleSheet.create({
    track: {
      width: '100%',
      height: spacings[height],
      overflow: 'hidden',
      borderRadius: spacings.xxs,
      backgroundColor: backgroundColor ?? theme.color('dark', 'lighter'),
    },
    fill: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      left: 0,
      backgroundColor: progressColor ?? theme.color('primary'),
    },
  })

export default inject(DProgressBar, styles)
