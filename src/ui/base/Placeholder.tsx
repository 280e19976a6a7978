import { type ComponentType, useEffect, useState } from 'react'
import { type DimensionValue, Platform } from 'react-native'
import { Animated } from '@/platform/Animated'
import { useTheme } from '@/theme/Provider'
import { scale } from '@/theme/scaling'

type PlaceholderOptions = {
  /** The data that the widget will show. Only `undefined` and `null` mean "still loading": a balance of 0 is ready. */
  onReady?: unknown
  width?: DimensionValue
  height?: DimensionValue
  radius?: number
  color?: string
}

const shapes = {
  // With its margins, a line is as tall as the body text that will replace it.
  Line: { width: '100%', height: scale.vertical(12), radius: scale.vertical(6), margin: scale.vertical(3) },
  Box: { width: scale.vertical(40), height: scale.vertical(40), radius: scale.vertical(4), margin: 0 },
} as const

type Kind = keyof typeof shapes

function Shape({ kind, width, height, radius, color }: PlaceholderOptions & { kind: Kind }) {
  const theme = useTheme()
  const [opacity] = useState(() => new Animated.Value(1))
  const shape = shapes[kind]

  useEffect(() => {
    const pulse = Animated.loop(
      Animated.timing(opacity, {
        toValue: 0.45,
        duration: 1400,
        easing: time => Math.sin(time * Math.PI),
        isInteraction: false,
        useNativeDriver: Platform.OS !== 'web',
      }),
    )
    pulse.start()
    return () => pulse.stop()
  }, [opacity])

  return (
    <Animated.View
      aria-hidden
      testID="placeholder"
      style={{
        width: width ?? shape.width,
        height: height ?? shape.height,
        borderRadius: radius ?? shape.radius,
        marginVertical: shape.margin,
        backgroundColor: color ?? theme.color('primary', 'lighter'),
        opacity,
      }}
    />
  )
}

/** Gives a widget a `placeholder` prop: a loading shape stands in its place until its data is there. */
export default function Placeholder(kind: Kind) {
  return <Props extends object>(Widget: ComponentType<Props>) => {
    function WithPlaceholder(props: Props & { placeholder?: PlaceholderOptions }) {
      const { placeholder } = props
      if (placeholder && (placeholder.onReady === undefined || placeholder.onReady === null)) {
        return <Shape kind={kind} {...placeholder} />
      }
      return <Widget {...props} placeholder={undefined} />
    }
    WithPlaceholder.displayName = Widget.displayName || Widget.name || 'ThemeComponent'
    return WithPlaceholder
  }
}
