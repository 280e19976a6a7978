/*
 * Lays out a header of three slots under two separate layers: a dark one that is only seen, and a
 * clear one that is only pressed. The component keeps no state of its own; whoever uses it drives
 * the first with `opacity` and the second with `touchable`. The two have to be moved together,
 * because fading the dark layer neither blocks nor frees the buttons beneath.
 */
import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { Animated } from '@/platform/Animated'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Touchable from '@/ui/base/Touchable'
import { useHeaderHeight } from './headerHeight'

type Driven = number | Animated.Value | Animated.AnimatedInterpolation<number>

type Props = {
  headerLeft?: ReactNode
  /**
   * Drawn only when `children` is null or undefined; a child of `false` still wins and leaves the
   * middle empty.
   */
  headerMiddle?: ReactNode
  headerRight?: ReactNode
  /** Of the dark overlay. */
  opacity: Driven
  /** The vertical offset of the overlay's touch area: 0 covers the header, minus the header's height leaves it free. */
  touchable: Driven
  onOverlayPress?: () => void
  children?: ReactNode
}

export function DAnimatedHeader({
  headerLeft,
  headerMiddle,
  headerRight,
  opacity,
  touchable,
  onOverlayPress,
  style,
  children,
}: Themed<Props, typeof styles>) {
  const intl = useIntl()
  // `style.parent` comes later in the style list, so a height given there replaces this one.
  const height = useHeaderHeight()
  return (
    <View style={[style.container, { height }, style.parent]}>
      <View style={style.row}>
        <View>{headerLeft}</View>
        <View style={style.middle}>{children ?? headerMiddle}</View>
        <View style={style.right}>{headerRight}</View>
      </View>
      <Animated.View style={[style.overlay, { opacity }]} />
      <View style={style.touchFrame}>
        <Animated.View style={[style.fill, { transform: [{ translateY: touchable }] }]}>
          <Touchable.WithoutFeedback
            aria-label={intl.formatMessage({ id: 'app.close' })}
            onPress={onOverlayPress}
            testID="headerOverlay"
            style={style.fill}
          />
        </Animated.View>
      </View>
    </View>
  )
}
DAnimatedHeader.displayName = 'AnimatedHeader'

/**
 * `touchFrame` clips whatever slides out of it and, being `box-none`, takes no touches itself. In
 * a header 100 high, a `touchable` of -40 leaves the lower 40 free, and -100 frees all of it.
 */
const styles = (theme: Theme) =>
  StyleSheet.create({
    container: {
      justifyContent: 'flex-end',
      paddingBottom: spacings.lg,
      paddingHorizontal: spacings.md,
    },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    middle: { flex: 1, alignItems: 'center', marginHorizontal: spacings.sm },
    right: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
    overlay: { ...StyleSheet.absoluteFillObject, backgroundColor: theme.color('dark'), pointerEvents: 'none' },
    touchFrame: { ...StyleSheet.absoluteFillObject, overflow: 'hidden', pointerEvents: 'box-none' },
    fill: { flex: 1 },
  })

export default inject(DAnimatedHeader, styles)
