import type { ReactElement, ReactNode } from 'react'
import { Circle, G, Path } from 'react-native-svg'
import { type AvailableColors, type ColorRole, DARK, PRIMARY, PRIMARY_LIGHT } from './colorRoles'
import { type Shape, toPathData } from './shapes'

type DrawingProps = { availableColors: AvailableColors; fill?: string; active?: boolean }

/** Vector elements in a box of 300 by 300. Those without a fill of their own take their group's. */
export type Drawing = (props: DrawingProps) => ReactNode

const GLYPH_SCALE = 300 / 24
export const PICTOGRAM_SCALE = 300 / 40

/** Puts work off until its result is first asked for, and keeps the result. */
function once<Result>(make: () => Result) {
  let result: Result | undefined
  return () => (result ??= make())
}

export const pathOf = (draw: () => Shape[], scale = GLYPH_SCALE) => once(() => toPathData(draw().flat(), scale))

/** One path on the grid of 24, in its group's colour. */
export function glyph(draw: () => Shape[]): Drawing {
  const path = pathOf(draw)
  return () => <Path d={path()} />
}

export function fixedColorGlyph(color: string, draw: () => Shape[]): Drawing {
  const path = pathOf(draw)
  return () => <Path d={path()} fill={color} />
}

/** A glyph with a second form for its active state. */
export function twoStateGlyph(draw: (active: boolean) => Shape[]): Drawing {
  const [activePath, restingPath] = [pathOf(() => draw(true)), pathOf(() => draw(false))]
  return ({ active }) => <Path d={active ? activePath() : restingPath()} />
}

/** One path on the grid of 40, in the theme's colour for its role. */
export function linePictogram(draw: () => Shape[], role: ColorRole = PRIMARY): Drawing {
  const path = pathOf(draw, PICTOGRAM_SCALE)
  return ({ availableColors }) => <Path d={path()} fill={availableColors[role]} />
}

type Disc = { x: number; y: number; radius: number; fixedColor?: string }

/** A picture on the grid of 40, in up to three layers: flat areas, the details that matter, and the outline. */
export type Motif = () => { areas: Shape[] | Disc; details?: Shape[]; outline?: Shape[] }

const layerOf = { [PRIMARY_LIGHT]: 'areas', [PRIMARY]: 'details', [DARK]: 'outline' } as const

type Painter = (color: string) => ReactElement

function painterOf(key: string, layer: Shape[] | Disc = []): Painter {
  if (Array.isArray(layer)) {
    const path = toPathData(layer.flat(), PICTOGRAM_SCALE)
    return color => <Path key={key} d={path} fill={color} />
  }
  const [cx, cy, r] = [layer.x, layer.y, layer.radius].map(length => length * PICTOGRAM_SCALE)
  return color => <Circle key={key} cx={cx} cy={cy} r={r} fill={layer.fixedColor ?? color} />
}

/** A motif with its layers painted in the order of `roles`, each in the theme's colour for its role. */
export function pictogram(
  motif: Motif,
  roles: (keyof typeof layerOf)[] = [PRIMARY_LIGHT, PRIMARY, DARK],
  group?: { fillRule: 'evenodd' },
): Drawing {
  const layers = once(() => {
    const drawn = motif()
    return roles.map(role => ({ role, paint: painterOf(role, drawn[layerOf[role]]) }))
  })
  return ({ availableColors }) => <G {...group}>{layers().map(({ role, paint }) => paint(availableColors[role]))}</G>
}
