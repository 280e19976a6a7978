import { LinearGradient as GradientView } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { GradientName } from '@/theme/baseTokens'
import { inject, type Themed } from '@/theme/inject'

const DIRECTIONS = {
  TO_RIGHT: { start: { x: 0, y: 0.5 }, end: { x: 1, y: 1 } },
  TO_LEFT: { start: { x: 1, y: 1 }, end: { x: 0, y: 0.5 } },
  TO_TOP: { start: { x: 0.5, y: 1 }, end: { x: 0.5, y: 0 } },
  TO_BOTTOM: { start: { x: 0.5, y: 0 }, end: { x: 0.5, y: 1 } },
}

type LinearGradientProps = {
  gradient?: GradientName
  /** In place of the theme's gradient. */
  colors?: readonly string[]
  direction?: keyof typeof DIRECTIONS | typeof DIRECTIONS.TO_RIGHT
  style?: StyleProp<ViewStyle>
  backgroundComponent?: ReactNode
  backgroundStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

export function DLinearGrandient({
  gradient,
  colors,
  direction = 'TO_RIGHT',
  style,
  backgroundComponent,
  backgroundStyle,
  theme,
  children,
}: Themed<LinearGradientProps>) {
  const { start, end } = theme.gradient(gradient)
  const [first = start, second = first, ...further] = colors ?? [start, end]
  const points = typeof direction === 'string' ? DIRECTIONS[direction] : direction

  return (
    <GradientView colors={[first, second, ...further]} start={points.start} end={points.end} style={style}>
      {backgroundComponent && <View style={[StyleSheet.absoluteFill, backgroundStyle]}>{backgroundComponent}</View>}
      {children}
    </GradientView>
  )
}
DLinearGrandient.displayName = 'LinearGradient'

export default Object.assign(inject(DLinearGrandient), { DIRECTIONS })
