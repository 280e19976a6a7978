import { glyph } from '../drawing'
import { hexagon } from '../figures'
import { place, polygon } from '../lines'
import { cut, dot, solid } from '../shapes'

/** A seedling under a coin, cut out of the hexagon that the backgrounds repeat. On the grid of 24. */
export function logo() {
  const leaf = (x: number, angle: number) => place(polygon('0,0~0.3 0,-6.4~6 6.4,-6.4~0.3 6.4,0~6'), x, 17.6, angle)
  return [solid(hexagon(12, 12, 12.4)), cut(dot(12, 7.6, 2.4), solid(leaf(12.6, 0), leaf(11.4, -90)))]
}

export const logoIcons = { 'logo-morv': glyph(logo) }
