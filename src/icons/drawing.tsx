import type { ReactElement } from 'react'
import { Path } from 'react-native-svg'
import type { AvailableColors } from './colorRoles'
import { type Shape, toPathData } from './shapes'

export type DrawingProps = { availableColors: AvailableColors; fill?: string; active?: boolean }

/** Vector elements in a box of 300 by 300. Those without a fill of their own take their group's. */
export type Drawing = (props: DrawingProps) => ReactElement

const GLYPH_SCALE = 300 / 24

/** Puts work off until its result is first asked for, and keeps the result. */
export function once<Result>(make: () => Result) {
  let result: Result | undefined
  return () => (result ??= make())
}

export const pathOf = (draw: () => Shape[], scale = GLYPH_SCALE) => once(() => toPathData(draw().flat(), scale))

/** One path on the grid of 24, in its group's colour. */
export function glyph(draw: () => Shape[]): Drawing {
  const path = pathOf(draw)
  return () => <Path d={path()} />
}

/** A glyph with a second form for its active state. */
export function twoStateGlyph(draw: (active: boolean) => Shape[]): Drawing {
  const [activePath, restingPath] = [pathOf(() => draw(true)), pathOf(() => draw(false))]
  return ({ active }) => <Path d={active ? activePath() : restingPath()} />
}
