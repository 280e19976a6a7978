import { arc, circle, type Line, line, place } from '../lines'
import { pen } from '../shapes'

// Round letters between y = -4 and y = 4, each from its own left edge.
const bowl = () => circle(4, 0, 4, 4.1)
const stem = (x: number, top = -4) => line(`${x},${top} ${x},4`)
const arch = (x: number, width: number) => [
  ...arc(x + width / 2, -0.7, width / 2, 180, 360, 3.4),
  { x: x + width, y: 4 },
]

const letters = {
  a: () => [bowl(), stem(8)],
  g: () => [bowl(), [{ x: 8, y: -4 }, ...arc(4, 4.4, 4, 0, 140, 3.8)]],
  l: () => [stem(0, -8)],
  m: () => [stem(0), arch(0, 6.4), arch(6.4, 6.4)],
  n: () => [stem(0), arch(0, 7)],
  o: () => [bowl()],
  r: () => [stem(0), arc(4, 0, 4, 180, 278)],
  v: () => [line('0,-4 3.8,4 7.6,-4')],
}

/** Each letter stands at its own left edge: the gaps are set by eye. */
const word = (...setting: [letter: () => Line[], x: number][]) =>
  setting.flatMap(([letter, x]) => letter().map(part => place(part, x, 12)))

const { a, g, l, m, n, o, r, v } = letters

export const bankName = () => [pen(2.7)(...word([m, 29.5], [o, 46.6], [r, 58.9], [v, 67.2]))]

export const country = () => [pen(1.4)(...word([a, 81.6], [n, 93.3], [g, 103.6], [o, 115], [l, 126.4], [a, 129.8]))]
