import { hexagon } from '../figures'
import { place } from '../lines'
import { pen, solid } from '../shapes'

/** Backgrounds are 45 units wide. */
export const BACKGROUND_SCALE = 1125 / 45

export const cornerShape = () => [solid(place(hexagon(0, 0, 43), 46, 74, 15))]

const RADIUS = 11.5
const RING = 0.3
const PITCH = RADIUS * Math.sqrt(3) + 1.2

const cell = (column: number, row: number, radius: number) =>
  hexagon(1.4 + column * PITCH, 3 + row * PITCH * Math.sin(Math.PI / 3), radius)

const tile = (column: number, row: number) => solid(cell(column, row, RADIUS))
const frame = (column: number, row: number) => pen(RING)(cell(column, row, RADIUS - RING / 2))

/** The middle of the top row stays bare, for the wordmark or title that stands there. */
export const honeycomb = () => [tile(0, 0), frame(2, 0), frame(1.5, 1), frame(0, 2), tile(2, 2)]
