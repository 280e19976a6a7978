import { pie } from 'd3-shape'
import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { type GestureResponderEvent, StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { inject, type Themed } from '@/theme/inject'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'
import { centredViewBox, ringPath } from './ringPath'
import { useGlide } from './useGlide'

export type Slice = {
  /** Its place in the data. */
  x: number
  /** The size: the amount without its sign. */
  y: number
  amount: number
  /** Without it, the size's share of the total. */
  percentage?: number
  /** What a screen reader calls it. */
  label?: string
  icon?: string
}

export type DonutChartProps = {
  data: readonly Slice[]
  /** Without it, no slice is labelled. */
  total?: number
  selected?: number
  onSelection?: (x: number) => void
  renderCenter?: (slice: Slice | undefined, isSelected: boolean) => ReactNode
  /** As a share of the radius. */
  donutThickness?: number
  /** How far the selected slice stands out, as a share of the width. */
  popRatio?: number
  contrast?: boolean
}

const viewablePercentage = 8
const turn = 2 * Math.PI
const lining = 4

export function DDonutChart({
  data,
  width,
  total,
  selected,
  onSelection,
  renderCenter,
  donutThickness = 0.4,
  popRatio = 0,
  theme,
  contrast = theme.inkOnGradient === 'dark',
}: Themed<DonutChartProps & { width: number }>) {
  const intl = useIntl()
  const family = contrast ? 'dark' : 'primary'
  const white = theme.color('white')
  const outline = theme.color(family, 'light')
  const popRadius = width / 2
  const outerRadius = popRadius - popRatio * width
  const innerRadius = outerRadius * (1 - donutThickness)
  const labelRadius = (outerRadius + innerRadius) / 2

  const sizes = useGlide(
    data.map(({ y }) => y),
    500,
  )
  const arcs = pie<Slice>()
    .sort(null)
    .value((_, at) => sizes[at] ?? 0)([...data])
  const chosen = data.find(({ x }) => x === selected)
  const whole = Math.abs(total || data.reduce((sum, { y }) => sum + y, 0)) || 1
  const shareOf = ({ y, percentage = (y * 100) / whole }: Slice) => percentage
  const isViewable = (slice: Slice) => shareOf(slice) >= viewablePercentage
  const percent = (slice: Slice) => intl.formatNumber(shareOf(slice) / 100, { style: 'percent' })
  const describe = (slice: Slice) => [slice.label, percent(slice)].filter(Boolean).join(' ')

  function selectTouched({ nativeEvent }: GestureResponderEvent) {
    const [right, up] = [nativeEvent.locationX - popRadius, popRadius - nativeEvent.locationY]
    const distance = Math.hypot(right, up)
    if (distance < innerRadius || distance > popRadius) return
    const angle = (Math.atan2(right, up) + turn) % turn
    const slice = arcs.find(({ endAngle }) => angle < endAngle)?.data
    if (slice && isViewable(slice)) onSelection?.(slice.x)
  }

  return (
    <View style={{ width, height: width }}>
      <View
        testID="donutRing"
        accessible={data.length > 0}
        role="img"
        aria-label={data.map(describe).join(', ')}
        onStartShouldSetResponder={() => true}
        onResponderRelease={selectTouched}
        style={styles.ring}
      >
        <Svg width={width} height={width} viewBox={centredViewBox(width)}>
          <Path d={ringPath(innerRadius - lining, innerRadius, 0, turn)} fill={chosen ? theme.color(family) : white} />
          <Path d={ringPath(innerRadius, outerRadius, 0, turn)} fill={white} stroke={outline} />
          {arcs.map(({ data: slice, startAngle, endAngle }) => (
            <Path
              key={slice.x}
              d={ringPath(innerRadius, slice === chosen ? popRadius : outerRadius, startAngle, endAngle)}
              fill={theme.color(family, slice === chosen ? 'main' : 'lighter')}
              stroke={slice === chosen ? 'none' : outline}
            />
          ))}
        </Svg>
      </View>
      <View style={[StyleSheet.absoluteFill, styles.centre]}>{renderCenter?.(chosen, chosen !== undefined)}</View>
      {arcs.map(({ data: slice, startAngle, endAngle }) => {
        if (!total || !isViewable(slice)) return null
        const middle = (startAngle + endAngle) / 2
        const corner = popRadius - labelSide / 2
        const look = labelLooks[slice === chosen ? 'selected' : 'resting']
        return (
          <Touchable.WithoutFeedback
            key={slice.x}
            testID={`slice-${slice.x}`}
            aria-label={describe(slice)}
            debouncePress={false}
            onPress={() => onSelection?.(slice.x)}
            style={[
              styles.label,
              { left: corner + labelRadius * Math.sin(middle), top: corner - labelRadius * Math.cos(middle) },
            ]}
          >
            <Icon name={slice.icon} size={look.size} color={look.color} />
            <Text type={look.type} color={look.color} maxGrowth={1}>
              {percent(slice)}
            </Text>
          </Touchable.WithoutFeedback>
        )
      })}
    </View>
  )
}
DDonutChart.displayName = 'DonutChart'

const labelLooks = {
  selected: { color: 'white', size: 'md', type: 'body' },
  resting: { color: 'primary', size: 'sm', type: 'caption' },
} as const

const labelSide = minimumTarget + 12

const styles = StyleSheet.create({
  ring: { pointerEvents: 'box-only' },
  centre: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  label: { position: 'absolute', width: labelSide, height: labelSide, alignItems: 'center', justifyContent: 'center' },
})

export default inject(DDonutChart)
