import { glyph } from '../drawing'
import { plusContour } from '../figures'
import { arc, box, circle, close, line, lines, place, polygon } from '../lines'
import { band, dot } from '../shapes'

/** Named as the bank names its movement categories. */
export const categoryGlyphs = {
  'clothing-shoes': glyph(() => [
    band(
      close([
        ...line('15.5,3 22,6.5 20,11.5 17.5,10.5 17.5,21~1.5 6.5,21~1.5 6.5,10.5 4,11.5 2,6.5 8.5,3'),
        ...arc(12, 2.4, 3.55, 170, 10),
      ]),
    ),
  ]),
  'education-professional-expenses': glyph(() => [
    band(polygon('12,4 22,9 12,14 2,9'), line('6,11 6,17~1.5 12,20.5~7 18,17~1.5 18,11'), line('22,9 22,16')),
  ]),
  food: glyph(() => [
    band(line('3,3 3,12 11,12 11,3', 3.5), line('7,3 7,21'), line('20,21 20,3 15,5.5~5 15,15~2 20,15')),
  ]),
  'health-personal-care': glyph(() => [band(place(plusContour(9, 3, 1.5), 12, 12))]),
  home: glyph(() => [band(polygon('12,2.2 21,9.5 21,21 3,21 3,9.5', 2), line('9,21 9,13 15,13 15,21', 1.5))]),
  'leisure-tourism': glyph(() => [
    band(polygon('2.5,7 17.5,7 10,15'), ...lines('10,15 10,21.5 | 6,21.5 14,21.5'), arc(17.5, 7, 4.5, 180, 490)),
  ]),
  miscellaneous: glyph(() => [
    band(polygon('4,2 8,4 12,2 16,4 20,2 20,22 16,20 12,22 8,20 4,22'), ...lines('8.5,10 15.5,10 | 8.5,14 13,14')),
  ]),
  'salary-pensions': glyph(() => [band(box(2, 5, 20, 14), circle(12, 12, 2.8)), dot(5.8, 12, 1), dot(18.2, 12, 1)]),
  transportation: glyph(() => [
    band(box(2, 10, 20, 8), line('4,10 6.5,4 17.5,4 20,10', 2), ...lines('5.5,18 5.5,20.5 | 18.5,18 18.5,20.5')),
    dot(6.8, 14),
    dot(17.2, 14),
  ]),
}
