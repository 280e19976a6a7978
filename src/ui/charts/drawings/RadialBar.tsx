import { Fragment } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { inject, type Themed } from '@/theme/inject'
import { scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text, { type TextColor } from '@/ui/base/Text'
import { centredViewBox, ringPath } from './ringPath'
import { useGlide } from './useGlide'

type Bar = { color?: string; strokeColor?: string; label?: string; labelColor?: TextColor; width?: number }

export type RadialBarProps = {
  outerValue?: number
  innerValue?: number
  outerBar?: Bar
  innerBar?: Bar
  gap?: number
  /** The inner ring starts full, not the outer one. */
  reverseFlow?: boolean
}

const fullSweep = 1.5 * Math.PI
const labelHeight = scale.vertical(spacings.md)

/** Two rings, each filled by its value's share of both. */
export function DRadialBar({
  outerValue = 0,
  innerValue = 0,
  outerBar = {},
  innerBar = {},
  gap = spacings.xs,
  reverseFlow,
  width,
  theme,
}: Themed<RadialBarProps & { width: number }>) {
  const intl = useIntl()
  const total = outerValue + innerValue
  const shareOf = (value: number) => (total > 0 ? value / total : 0)
  const rings = [
    { ...outerBar, share: shareOf(outerValue), offset: 0 },
    { ...innerBar, share: shareOf(innerValue), offset: scale.vertical((outerBar.width ?? spacings.xs) + gap) },
  ].map(ring => ({ ...ring, band: scale.vertical(ring.width ?? spacings.xs) }))
  const drawn = useGlide(
    rings.map(({ share }) => share),
    2000,
    reverseFlow ? [0, 1] : [1, 0],
  )
  const figures = rings.map(({ label = '', share }) => `${label} ${intl.formatNumber(share, { style: 'percent' })}`)

  return (
    <View accessible role="img" aria-label={figures.join(', ')}>
      <Svg width={width} height={width} viewBox={centredViewBox(width)}>
        {rings.map(({ offset, band, color = theme.color('primary'), strokeColor = color }, at) => {
          // Less the outline, which the edge of the drawing would cut.
          const radius = width / 2 - offset - 1
          return (
            <Fragment key={offset}>
              <Path d={ringPath(radius - band, radius, 0, fullSweep * (drawn[at] ?? 0))} fill={color} />
              <Path d={ringPath(radius - band, radius, 0, fullSweep)} fill="none" stroke={strokeColor} />
            </Fragment>
          )
        })}
      </Svg>
      {rings.map(({ offset, band, label, labelColor }) => (
        <View key={offset} style={[styles.label, { top: offset + (band - labelHeight) / 2 }]}>
          <Text type="caption" color={labelColor} maxGrowth={1.2}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  )
}
DRadialBar.displayName = 'RadialBar'

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    right: '50%',
    height: labelHeight,
    justifyContent: 'center',
    paddingRight: scale.horizontal(spacings.xs),
  },
})

export default inject(DRadialBar)
