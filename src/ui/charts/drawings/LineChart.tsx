import { line } from 'd3-shape'
import { type ReactNode, useState } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import { inject, type Themed } from '@/theme/inject'
import { scale } from '@/theme/scaling'
import Text from '@/ui/base/Text'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'
import ChartTooltip from './ChartTooltip'
import { type ChartTheme, getChartTheme } from './getChartTheme'
import { type ChartPoint, type Domain, type Frame, plot } from './plot'
import { useGlide } from './useGlide'

/** A text for each point: listed in the order of the data, or made when it is needed. */
type Texts<From> = readonly string[] | ((from: From) => string | undefined)

export type LineChartProps = {
  data: readonly ChartPoint[]
  /** Under the points, as many as fit. */
  tickFormat?: Texts<ChartPoint['x']>
  /** In the tooltip of a pressed point. */
  labels?: Texts<ChartPoint>
  /** Each entry replaces the kit's. */
  chartTheme?: Partial<ChartTheme['line']>
  noAxis?: boolean
  padding?: Frame
  domain?: Domain
  BackgroundComponent?: ReactNode
  activeTooltipColor?: string
  /** For light backgrounds. */
  contrast?: boolean
}

// Plain lengths, as the whole drawing follows its width alone.
const usualPadding = { left: 28, right: 28, top: 44, bottom: 36 }
const roomAboveAxis = 20
const roomBelowAxis = 8
const pointSize = 4
const tickWidth = Math.min(48, scale.vertical(40))

const textAt = <From,>(texts: Texts<From> | undefined, index: number, from: From) =>
  typeof texts === 'function' ? texts(from) : texts?.[index]

export function DLineChart({
  data,
  width,
  tickFormat,
  labels,
  chartTheme,
  noAxis,
  padding = usualPadding,
  domain,
  BackgroundComponent,
  contrast,
  theme,
  activeTooltipColor = theme.color('white'),
}: Themed<LineChartProps & { width: number }>) {
  const intl = useIntl()
  const [activeTooltip, setActiveTooltip] = useState<ChartPoint['x']>()
  const look = { ...getChartTheme(theme, contrast).line, ...chartTheme }

  const axis = width - padding.bottom
  const frame = { ...padding, right: width - padding.right, bottom: axis - roomAboveAxis }
  const plotted = plot(data, frame, domain)
  const heights = useGlide(
    plotted.map(({ y }) => y),
    500,
    plotted.map(() => frame.bottom),
  )
  const marks = plotted.map((mark, at) => ({
    ...mark,
    y: heights[at] ?? mark.y,
    tick: textAt(tickFormat, mark.index, mark.point.x),
    label: textAt(labels, mark.index, mark.point),
  }))
  const active = marks.find(({ point }) => point.x === activeTooltip)

  const step = (frame.right - frame.left) / Math.max(1, marks.length - 1)
  const targetWidth = Math.min(minimumTarget, step)
  // Counted from the end, so that the latest point always has its text.
  const ticks = noAxis ? [] : marks.filter((_, at) => (marks.length - 1 - at) % Math.ceil(tickWidth / step) === 0)

  return (
    <View style={{ width, height: width }}>
      {BackgroundComponent}
      <Svg aria-hidden width={width} height={width}>
        {marks.length > 1 && <Path d={line()(marks.map(({ x, y }) => [x, y])) ?? ''} {...look.line} />}
        {marks.map(mark => (
          <Circle
            key={mark.index}
            cx={mark.x}
            cy={mark.y}
            r={mark === active ? pointSize + 1 : pointSize}
            fill={mark === active ? activeTooltipColor : look.scatter}
          />
        ))}
      </Svg>
      {ticks.map(({ index, x, tick }) => (
        <View key={index} aria-hidden style={[styles.tick, { left: x - tickWidth / 2, top: axis + roomBelowAxis }]}>
          <Text type="caption" color={look.axis.tickLabels} align="center" maxGrowth={1}>
            {tick}
          </Text>
        </View>
      ))}
      <View
        testID="chartBackdrop"
        onStartShouldSetResponder={() => active !== undefined}
        onResponderRelease={() => setActiveTooltip(undefined)}
        style={StyleSheet.absoluteFill}
      />
      {marks.map(mark => (
        <Touchable.WithoutFeedback
          key={mark.index}
          testID={`chartPoint-${mark.index}`}
          aria-label={[mark.tick, mark.label ?? intl.formatNumber(mark.point.y)].filter(Boolean).join(': ')}
          debouncePress={false}
          onPress={() => setActiveTooltip(mark === active ? undefined : mark.point.x)}
          style={[
            styles.target,
            { width: targetWidth, left: mark.x - targetWidth / 2, top: mark.y - minimumTarget / 2 },
          ]}
        />
      ))}
      {active?.label ? <ChartTooltip text={active.label} share={active.x / width} y={active.y} /> : null}
    </View>
  )
}
DLineChart.displayName = 'LineChart'

const styles = StyleSheet.create({
  tick: { position: 'absolute', width: tickWidth },
  target: { position: 'absolute', height: minimumTarget },
})

export default inject(DLineChart)
