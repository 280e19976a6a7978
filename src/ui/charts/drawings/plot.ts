import { scaleLinear } from 'd3-scale'

export type ChartPoint = { x: number | string; y: number | null }

type Span = readonly [number, number]

export type Domain = { x?: Span; y?: Span }
export type Frame = { top: number; bottom: number; left: number; right: number }

const spanOf = (values: number[]): Span => [Math.min(...values), Math.max(...values)]

/** Where the points stand between the edges of a frame. Texts on the x axis stand at even steps; gaps are left out. */
export function plot(data: readonly ChartPoint[], frame: Frame, domain: Domain = {}) {
  const known = data.flatMap(({ x, y, ...rest }, index) =>
    y === null ? [] : [{ point: { ...rest, x, y }, index, place: typeof x === 'number' ? x : index }],
  )
  const toX = scaleLinear(domain.x ?? spanOf(known.map(({ place }) => place)), [frame.left, frame.right])
  const toY = scaleLinear(domain.y ?? spanOf(known.map(({ point }) => point.y)), [frame.bottom, frame.top])
  return known.map(({ point, index, place }) => ({ point, index, x: toX(place), y: toY(point.y) }))
}
