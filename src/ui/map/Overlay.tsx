import { useIntl } from 'react-intl'
import { Animated, StyleSheet } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import Touchable from '@/ui/base/Touchable'

type Props = {
  animatedValue: Animated.Value
  /** The layer is clear at the first of these values and darkest at the second, or with `invertOpacity` the reverse. */
  inputRange: [from: number, to: number]
  maxOpacity?: number
  invertOpacity?: boolean
  /** Takes the touches, which otherwise pass through. */
  active?: boolean
  onOverlayPress?: () => void
}

/** A dark layer over its parent. */
export function DOverlay(props: Themed<Props>) {
  const { animatedValue, inputRange, maxOpacity = 0.7, invertOpacity, active, onOverlayPress, theme } = props
  const intl = useIntl()
  const outputRange = invertOpacity ? [maxOpacity, 0] : [0, maxOpacity]
  const opacity = animatedValue.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })

  return (
    <Animated.View
      style={[
        StyleSheet.absoluteFill,
        { opacity, backgroundColor: theme.color('dark'), pointerEvents: active ? 'auto' : 'none' },
      ]}
    >
      {active && (
        <Touchable.WithoutFeedback
          testID="overlay"
          aria-label={intl.formatMessage({ id: 'app.close' })}
          onPress={onOverlayPress}
          style={StyleSheet.absoluteFill}
        />
      )}
    </Animated.View>
  )
}
DOverlay.displayName = 'Overlay'

export default inject(DOverlay)
