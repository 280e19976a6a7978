export { default as AreaChart } from './AreaChart'
export { default as DonutChart } from './DonutChart'
export { default as LineChart } from './LineChart'
export { default as RadialBar } from './RadialBar'
