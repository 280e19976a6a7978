import { lazy } from '@/utils/lazy'
import type { AreaChartProps } from './drawings/AreaChart'
import type { DonutChartProps } from './drawings/DonutChart'
import type { LineChartProps } from './drawings/LineChart'
import type { RadialBarProps } from './drawings/RadialBar'
import { withChartWidth } from './withChartWidth'

// One download for all four: what two downloads share is bundled with the first screen.
const drawings = () => import('./drawings')

const square = 1

export const LineChart = withChartWidth<LineChartProps>(
  lazy(async () => ({ default: (await drawings()).LineChart })),
  'LineChart',
  square,
)
export const AreaChart = withChartWidth<AreaChartProps>(
  lazy(async () => ({ default: (await drawings()).AreaChart })),
  'AreaChart',
)
export const RadialBar = withChartWidth<RadialBarProps>(
  lazy(async () => ({ default: (await drawings()).RadialBar })),
  'RadialBar',
  square,
)
export const DonutChart = withChartWidth<DonutChartProps>(
  lazy(async () => ({ default: (await drawings()).DonutChart })),
  'DonutChart',
  square,
)
