// Centre lines: where the pen goes. x runs to the right, y downwards, angles in degrees clockwise from three o'clock.

export type Point = { x: number; y: number }

/** A chain of points, curves included. A line that ends where it began is a loop. */
export type Line = Point[]

/** How far a flattened curve may stray, in grid units: under a tenth of a pixel on the largest icon. */
const TOLERANCE = 0.008
const DEGREE = Math.PI / 180

export const meet = (a: Point, b: Point) => Math.abs(a.x - b.x) + Math.abs(a.y - b.y) < 0.001

export const toward = ({ x, y }: Point, angle: number, distance: number): Point => ({
  x: x + Math.cos(angle * DEGREE) * distance,
  y: y + Math.sin(angle * DEGREE) * distance,
})

const headingOf = (from: Point, to: Point) => Math.atan2(to.y - from.y, to.x - from.x) / DEGREE

/** The pen's heading into a corner and its turn there: clockwise is positive, and so is turning right round. */
export function bendAt(before: Point, corner: Point, after: Point) {
  const heading = headingOf(before, corner)
  const turn = ((headingOf(corner, after) - heading + 539.99) % 360) - 179.99
  return { heading, turn, halfTurn: (Math.abs(turn) / 2) * DEGREE }
}

/** Each point of a chain with the next one. */
export const segmentsOf = (points: Line) => points.slice(1).map((to, i) => ({ from: points[i] ?? to, to }))

export function arc(x: number, y: number, radius: number, from: number, to: number, yRadius = radius): Line {
  const step = Math.sqrt((8 * TOLERANCE) / radius) / DEGREE
  const steps = Math.ceil(Math.abs(to - from) / step) || 1
  return Array.from({ length: steps + 1 }, (_, i) => {
    const angle = (from + ((to - from) * i) / steps) * DEGREE
    return { x: x + Math.cos(angle) * radius, y: y + Math.sin(angle) * yRadius }
  })
}

export const circle = (x: number, y: number, radius: number, yRadius = radius) => arc(x, y, radius, 0, 360, yRadius)

type Corner = Point & { radius: number }

function cornersOf(points: string, radius: number): Corner[] {
  return points.split(' ').map(point => {
    const [x = 0, y = 0, ownRadius = radius] = point.split(/[,~]/).map(Number)
    return { x, y, radius: ownRadius }
  })
}

function rounded(before: Point | undefined, corner: Corner, after: Point | undefined): Line {
  if (!before || !after || !corner.radius) return [corner]
  const { heading, turn, halfTurn } = bendAt(before, corner, after)
  const inwards = heading + 90 * Math.sign(turn)
  const start = toward(corner, heading, -corner.radius * Math.tan(halfTurn))
  const { x, y } = toward(start, inwards, corner.radius)
  return arc(x, y, corner.radius, inwards + 180, inwards + 180 + turn)
}

/** Through points written "x,y x,y …". Corners are rounded by `radius`, or by their own: "x,y~radius". */
export const line = (points: string, radius = 0): Line =>
  cornersOf(points, radius).flatMap((corner, i, all) => rounded(all[i - 1], corner, all[i + 1]))

export const close = (points: Line): Line => [...points, ...points.slice(0, 1)]

/** The loop through points written as for `line`. */
export const polygon = (points: string, radius = 0) =>
  close(cornersOf(points, radius).flatMap((corner, i, all) => rounded(all.at(i - 1), corner, all[i + 1] ?? all[0])))

export const box = (x: number, y: number, width: number, height: number, radius = 2.5) =>
  polygon(`${x},${y} ${x + width},${y} ${x + width},${y + height} ${x},${y + height}`, radius)

/** Several straight lines, written "x,y x,y | x,y x,y". */
export const lines = (points: string) => points.split(' | ').map(each => line(each))

export const reverse = (points: Line): Line => [...points].reverse()

/** Scales and turns about the origin, then moves to (x, y). */
export function place(points: Line, x: number, y: number, angle = 0, scale = 1): Line {
  const { x: cos, y: sin } = toward({ x: 0, y: 0 }, angle, scale)
  return points.map(point => ({ x: x + point.x * cos - point.y * sin, y: y + point.x * sin + point.y * cos }))
}

/** The shaft with an open head at its end. */
export function arrow(shaft: Line, size = 4): Line[] {
  const head = line(`${-size},${-size} 0,0 ${-size},${size}`)
  const heads = segmentsOf(shaft.slice(-2)).map(({ from, to }) => place(head, to.x, to.y, headingOf(from, to)))
  return [shaft, ...heads]
}
