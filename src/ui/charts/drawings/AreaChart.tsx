import { area } from 'd3-shape'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { inject, type Themed } from '@/theme/inject'
import { screen } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import { type ChartTheme, getChartTheme } from './getChartTheme'
import { type ChartPoint, plot } from './plot'

export type AreaChartProps = {
  data: readonly ChartPoint[]
  height?: number
  /** Each entry replaces the kit's. */
  chartTheme?: Partial<ChartTheme['area']>
}

const usualHeight = (screen.width - spacings.xl) / 1.5

export function DAreaChart({
  data,
  width,
  height = usualHeight,
  chartTheme,
  theme,
}: Themed<AreaChartProps & { width: number }>) {
  const intl = useIntl()
  const look = { ...getChartTheme(theme).area, ...chartTheme }
  const frame = { top: spacings.sm, left: spacings.sm, right: width - spacings.sm, bottom: height - spacings.sm }
  const values = data.map(({ y }) => y ?? 0)
  const marks = plot(data, frame, { y: [Math.min(0, ...values), Math.max(1, ...values)] })
  const figures = marks.map(({ point }) => `${point.x}: ${intl.formatNumber(point.y)}`).join('; ')

  return (
    <View accessible role="img" aria-label={figures}>
      <Svg width={width} height={height}>
        <Path
          d={
            area()
              .y0(frame.bottom)
              .y1(([, y]) => y)(marks.map(({ x, y }) => [x, y])) ?? ''
          }
          {...look.surface}
        />
        <Path d={`M${frame.left} ${frame.top}V${frame.bottom}H${frame.right}`} fill="none" {...look.axis} />
      </Svg>
    </View>
  )
}
DAreaChart.displayName = 'AreaChart'

export default inject(DAreaChart)
