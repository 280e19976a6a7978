import { glyph } from '../drawing'
import { line, lines } from '../lines'
import { band, pen } from '../shapes'

export const interfaceGlyphs = {
  checked: glyph(() => [pen(4.5)(line('3,13 9,19 21,6'))]),
  'chevron-down': glyph(() => [band(line('4,8.5 12,16.5 20,8.5'))]),
  'chevron-up': glyph(() => [band(line('4,15.5 12,7.5 20,15.5'))]),
  'chevron-right': glyph(() => [band(line('8.5,4 16.5,12 8.5,20'))]),
  'chevron-left': glyph(() => [band(line('15.5,4 7.5,12 15.5,20'))]),
  cross: glyph(() => [band(...lines('5,5 19,19 | 19,5 5,19'))]),
}
