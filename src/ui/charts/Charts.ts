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
  'LineChart',
  lazy(async () => ({ default: (await drawings()).LineChart })),
  square,
)
export const AreaChart = withChartWidth<AreaChartProps>(
  'AreaChart',
  lazy(async () => ({ default: (await drawings()).AreaChart })),
)
export const RadialBar = withChartWidth<RadialBarProps>(
  'RadialBar',
  lazy(async () => ({ default: (await drawings()).RadialBar })),
  square,
)
export const DonutChart = withChartWidth<DonutChartProps>(
  'DonutChart',
  lazy(async () => ({ default: (await drawings()).DonutChart })),
  square,
)
