/*
 * Draws tab glyphs in two forms, outlined at rest and filled when active, from the same loops so
 * that the shape holds still as the state changes.
 */
import { twoStateGlyph } from '../drawing'
import { arc, circle, close, type Line, line, polygon } from '../lines'
import { band, cut, filled } from '../shapes'

const outlineOrFilled = (active: boolean, loop: Line) => (active ? filled(loop) : band(loop))

export const tabIcons = {
  'home-menu': twoStateGlyph(active => [
    outlineOrFilled(active, polygon('12,2.2 21,9.5 21,21 15,21~1.1 15,14 9,14 9,21~1.1 3,21 3,9.5', 2)),
  ]),
  accounts: twoStateGlyph(active => {
    const folder = polygon('2,4 9.5,4~1.5 12,7~1.5 22,7 22,20 2,20', 2.5)
    const label = band(line('7,15 12,15'))
    // The whole glyph is one path in one colour, so a label drawn on the filled folder would
    // vanish; it is cut out instead.
    return [outlineOrFilled(active, folder), active ? cut(label) : label]
  }),
  'more-menu': twoStateGlyph(active => [3.8, 12, 20.2].map(x => outlineOrFilled(active, circle(x, 12, 2.3)))),
  notifications: twoStateGlyph(active => [
    outlineOrFilled(
      active,
      close([...arc(12, 8.5, 6, 180, 360), ...line('18,9 18,13~3 20.8,17~1.1 3.2,17~1.1 6,13~3 6,9')]),
    ),
    band(arc(12, 19, 2.8, 45, 135)),
  ]),
}
