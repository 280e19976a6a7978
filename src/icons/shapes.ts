// What is painted. Nothing is stroked: contours that run clockwise add ink, the others take it away.

import { arc, bendAt, circle, close, type Line, meet, type Point, reverse, segmentsOf, toward } from './lines'

export type Shape = Line[]

/** Glyphs are drawn on a grid of 24 and pictograms on one of 40, the sizes they are shown at, with this one pen. */
const WEIGHT = 2

/** A turn of up to this many degrees is a step along a curve, not a corner. */
const SMOOTH = 20

const isLoop = (points: Line) => segmentsOf(close(points).slice(-2)).every(({ from, to }) => meet(from, to))

function clockwise(loop: Line) {
  const area = segmentsOf(loop).reduce((sum, { from, to }) => sum + from.x * to.y - to.x * from.y, 0)
  return area < 0 ? reverse(loop) : loop
}

type Ends = 'round' | 'square'

/** The contour that keeps a distance to the left of a loop. */
function beside(loop: Line, distance: number, ends: Ends = 'round'): Line {
  const points = loop.filter((point, i) => !meet(point, loop.at(i - 1) ?? point))
  return points.flatMap((point, i) => {
    const { heading, turn, halfTurn } = bendAt(points.at(i - 1) ?? point, point, points[i + 1] ?? points[0] ?? point)
    const left = heading - 90
    if (ends === 'square' && turn > 179) return [45, 135].map(by => toward(point, left + by, distance * Math.SQRT2))
    if (turn > SMOOTH) return arc(point.x, point.y, distance, left, left + turn)
    // By way of the corner itself, so that short neighbours cannot turn the contour inside out.
    if (turn < -SMOOTH) return [toward(point, left, distance), point, toward(point, left + turn, distance)]
    return [toward(point, left + turn / 2, distance / Math.cos(halfTurn))]
  })
}

/** A pen of the given weight: it traces lines as bands, and loops as rings. */
export const pen =
  (weight: number, ends?: Ends) =>
  (...centreLines: Line[]): Shape =>
    centreLines
      .flatMap(points => (isLoop(points) ? [points, reverse(points)] : [[...points, ...reverse(points)]]))
      .map(loop => beside(loop, weight / 2, ends))

export const band = pen(WEIGHT)

/** For lettering inside a figure, and for the few glyphs that are shown enlarged. */
export const fine = pen(WEIGHT * 0.75)

export const solid = (...loops: Line[]): Shape => loops.map(clockwise)

export const dot = (x: number, y: number, radius = 1.25) => solid(circle(x, y, radius))

/** A loop's ring together with all that it encloses. */
export const filled = (loop: Line): Shape => [beside(clockwise(loop), WEIGHT / 2)]

/** What a loop's ring encloses, without the ring. Its corners must be rounded. */
export const inside = (loop: Line): Shape => [reverse(beside(reverse(clockwise(loop)), WEIGHT / 2))]

/** Takes a shape out of the one layer of ink that it lies on. Its own parts must not overlap. */
export const cut = (...shapes: Shape[]): Shape => shapes.flat().map(reverse)

const between = (from: Point, to: Point, share: number): Point => ({
  x: from.x + (to.x - from.x) * share,
  y: from.y + (to.y - from.y) * share,
})

/** The stretches of a segment that lie outside a contour. */
function uncovered(from: Point, to: Point, edges: ReturnType<typeof segmentsOf>) {
  const [dx, dy] = [to.x - from.x, to.y - from.y]
  const across = ({ x, y }: Point) => (x - from.x) * dy - (y - from.y) * dx
  const along = ({ x, y }: Point) => ((x - from.x) * dx + (y - from.y) * dy) / (dx * dx + dy * dy)
  const crossings = edges
    .filter(edge => across(edge.from) > 0 !== across(edge.to) > 0)
    .map(edge => along(between(edge.from, edge.to, across(edge.from) / (across(edge.from) - across(edge.to)))))
    .sort((a, b) => a - b)
  return [0, ...crossings, 1].flatMap((share, i, shares) => {
    const [start, end] = [Math.max(share, 0), Math.min(shares[i + 1] ?? 0, 1)]
    return i % 2 === 0 && start < end ? [{ start: between(from, to, start), end: between(from, to, end) }] : []
  })
}

/** What shows of lines that pass behind a loop. They stop short of it, so that air parts the two things. */
export function behind(cover: Line, ...centreLines: Line[]): Line[] {
  const edges = segmentsOf(close(beside(clockwise(cover), WEIGHT * 1.7)))
  const visible: Line[] = []
  for (const { from, to } of centreLines.flatMap(segmentsOf).filter(({ from, to }) => !meet(from, to))) {
    for (const { start, end } of uncovered(from, to, edges)) {
      const current = visible.at(-1)
      if (current && meet(current.at(-1) ?? end, start)) current.push(end)
      else visible.push([start, end])
    }
  }
  return visible
}

export function toPathData(shape: Shape, scale: number) {
  const scaled = (value: number) => Math.round(value * scale * 100) / 100
  return shape.map(contour => `M${contour.map(({ x, y }) => `${scaled(x)} ${scaled(y)}`).join(' ')}Z`).join('')
}
