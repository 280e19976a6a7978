/*
 * Builds interface glyphs on the grid of 24 from centre lines and figures that are traced, filled
 * or cut out. Small builders cover the families that differ by an angle, a count or a mark. Each
 * entry holds a drawing whose path is worked out when first shown, so importing the table traces
 * nothing.
 */
import { fixedColorGlyph, glyph, twoStateGlyph } from '../drawing'
import { clock, handset, pencil, plus, plusContour, tick } from '../figures'
import { arc, arrow, box, circle, close, line, lines, place, polygon } from '../lines'
import { band, behind, cut, dot, filled, fine, pen, type Shape, solid } from '../shapes'

/**
 * The base shape points right and turns clockwise, because y runs downwards: at 90 its tip moves
 * from (16.5, 12) to (12, 16.5) and points down.
 */
const chevron = (angle: number) => glyph(() => [band(place(line('-3.5,-8 4.5,0 -3.5,8'), 12, 12, angle))])

const badge = (...marks: Shape[]) => [dot(12, 12, 11), cut(...marks)]

const letterI = () => [dot(12, 7.2, 1.5), pen(2.4)(line('12,11.5 12,17'))]

/**
 * The outline runs from (11, 19) round to (22, 11), which leaves the lower right corner open for
 * the mark. A plus with arms of 3.5 about (18.5, 18) spans x from 15 to 22 there.
 */
const cardWith = (mark: () => Shape[]) =>
  glyph(() => [band(line('11,19 2,19 2,4 22,4 22,11', 2.5), line('2,9 22,9')), ...mark()])

/** The front cheque book, and the top edge of each one stacked behind it. */
const chequeLots = (count: number) =>
  glyph(() => {
    // Each extra edge adds 3 units above the book, so moving down by half of that keeps the stack
    // centred on y = 12. With three, the edges lie at 4.5 and 7.5 and the book runs from 10.5 to
    // 19.5.
    const top = 7.5 + (count - 1) * 1.5
    // Heights are measured from the book's top edge, hence negative. A count of 1 gives an empty
    // list.
    const edges = Array.from({ length: count - 1 }, (_, i) =>
      line(`${6 + i * 2},${-3 - i * 3} ${18 - i * 2},${-3 - i * 3}`),
    )
    const book = [box(4, 0, 16, 9, 1.8), ...lines('7.2,3.1 12,3.1 | 13.5,5.9 16.8,5.9')]
    return [pen(1.2)(...[...book, ...edges].map(part => place(part, 0, top)))]
  })

function cogWheel() {
  // The tooth's ends lie about 30 degrees either side of its axis, so each copy ends almost
  // exactly where the next one, 60 degrees on, begins.
  const tooth = line('6.4,-3.7 7.2,-2.3~0.4 9.8,-1.9 9.8,1.9 7.2,2.3~0.4 6.4,3.7', 0.6)
  // The angles must stay in rising order: the copies are chained into one loop, and another order
  // would draw lines across the wheel.
  return close([30, 90, 150, 210, 270, 330].flatMap(angle => place(tooth, 12, 12, angle)))
}

/** An arch of a fingerprint whose legs sweep down to the left, each by its own angle. */
const ridge = (radius: number, left: number, right: number) => [
  ...arc(-10, 11, 22 - radius, left, 0),
  ...arc(12, 11, radius, 180, 360),
  ...arc(-10, 11, 22 + radius, 0, right),
]

export const interfaceGlyphs = {
  checked: glyph(() => [pen(4.5)(tick(12, 12, 9))]),
  fingerprint: glyph(() => [
    fine(arc(12, 11, 9.5, 165, 235), arc(12, 11, 9.5, 255, 375), ridge(6.3, 25, 8), ridge(3.1, 29, 25)),
    fine(arc(-10, 11, 22, 0, 29), arc(-10, 11, 28.3, 14.5, 18)),
  ]),
  links: glyph(() => [0, 180].map(angle => solid(place(polygon('0,-11 8,-2 -8,-2', 1), 12, 12, angle)))),
  'chevron-down': chevron(90),
  'chevron-up': chevron(270),
  'chevron-right': chevron(0),
  'chevron-left': chevron(180),
  cross: glyph(() => [band(...plus(12, 12, 10, 45))]),
  more: glyph(() => [4, 12, 20].map(x => dot(x, 12, 2.3))),
  person: glyph(() => [band(circle(12, 7, 4), line('4,21 4,15 20,15 20,21', 5))]),
  bookmark: glyph(() => [band(polygon('5,3 19,3 19,21~0 12,16.5~0 5,21~0', 2.5))]),
  camera: glyph(() => [
    band(polygon('2,7 7,7~1.2 9,4~1.2 15,4~1.2 17,7~1.2 22,7 22,20 2,20', 2.5), circle(12, 13, 3.3)),
  ]),
  cog: glyph(() => [band(cogWheel(), circle(12, 12, 3))]),
  delete: glyph(() => [
    band(line('5,6 6,22 18,22 19,6', 2.5), line('9,6 9,2 15,2 15,6', 1.5)),
    band(...lines('3,6 21,6 | 10,11 10,17 | 14,11 14,17')),
  ]),
  details: glyph(() => [4, 12, 20].map(y => dot(12, y, 2.3))),
  edit: glyph(() => [band(pencil(5, 17, -45, 19), line('4,21 20,21'))]),
  export: glyph(() => [band(line('4,13 4,21 20,21 20,13', 2.5), ...arrow(line('12,15 12,3')))]),
  filter: glyph(() => [band(polygon('3,4 21,4 14.5,12.5 14.5,21 9.5,18.5 9.5,12.5'))]),
  schedule: twoStateGlyph(active => {
    const page = box(3, 5, 18, 16)
    const rings = band(...lines('8,2.5 8,6.5 | 16,2.5 16,6.5'))
    // The filled page hides its own outline, so the header line becomes a gap, kept short of the
    // page's sides. At rest the line runs from side to side instead.
    return active ? [filled(page), cut(band(line('7,11 17,11'))), rings] : [band(page, line('3,11 21,11')), rings]
  }),
  search: glyph(() => [band(circle(10.5, 10.5, 7.5), line('16,16 21,21'))]),
  share: glyph(() => [band(line('18,5 5.5,12 18,19')), dot(18, 5, 3.4), dot(5.5, 12, 3.4), dot(18, 19, 3.4)]),
  location: glyph(() => [band(polygon('20.5,3.5 12.5,21 10.5,13.5 3,11.5'))]),
  lock: glyph(() => [
    solid(box(4, 10, 16, 12, 3)),
    band(line('8,10 8,3 16,3 16,10', 4)),
    cut(band(line('12,14.8 12,17.2'))),
  ]),
  reuse: glyph(() =>
    [0, 180].map(angle => {
      // The added last point is the corner of the arrowhead on the next line, so the curve and its
      // head join.
      const turn = [...arc(0, 0, 9, 190, 320), { x: 9, y: -3.5 }]
      return band(...[turn, line('9,-8.5 9,-3.5 4,-3.5')].map(part => place(part, 12, 12, angle)))
    }),
  ),
  eye: twoStateGlyph(active => {
    // The upper arc runs left to right and the lower one back again. Their angles make both end
    // near (1.75, 12) and (22.25, 12), so the loop closes in two sharp corners.
    const lids = close([...arc(12, 16, 11, 201.3, 338.7), ...arc(12, 8, 11, 21.3, 158.7)])
    if (active) return [band(lids, circle(12, 12, 3.2))]
    // The strip given to `behind` runs parallel to the slash, 1.2 units to its right, so the two
    // belong together. The half ring from 45 to 225 degrees starts and ends on the slash and stays
    // below it.
    return [band(...behind(close(line('4.2,3 21.6,20.4')), lids), arc(12, 12, 3.6, 45, 225), line('3,3 21,21'))]
  }),
  'arrow-to-top': glyph(() => [band(...arrow(line('12,16 12,3'), 5.5), line('4,21 20,21'))]),
  'arrow-to-bottom': glyph(() => [band(...arrow(line('12,3 12,16'), 5.5), line('4,21 20,21'))]),
  plus: glyph(() => [band(...plus(12, 12, 8))]),
  marker: glyph(() => [
    solid(close([...arc(12, 9.8, 8.3, 142, 398), ...line('18.54,14.91 12,23.3~1.5 5.46,14.91')])),
    cut(dot(12, 9.8, 3.2)),
  ]),
  phone: glyph(() => [solid(place(handset(), -1.2, -1.2, 0, 1.1))]),
  informations: glyph(() => badge(...letterI())),
  informations2: fixedColorGlyph('#2f3d58', () => [band(circle(12, 12, 10)), ...letterI()]),
  'search-clear': glyph(() => badge(solid(place(plusContour(6.4, 1.1, 1.1), 12, 12, 45)))),
  logout: glyph(() => [band(line('11,3 3,3 3,21 11,21', 2.5), ...arrow(line('21,12 9,12'), 4.5))]),
  'dollar-sign': glyph(() =>
    badge(
      band(line('14.8,8.2 8.8,8.2 8.8,12 15.2,12 15.2,15.8 9.2,15.8', 1.9)),
      ...[0, 180].map(angle => solid(place(polygon('-1,-4.8~0 -1,-7.4 1,-7.4 1,-4.8~0', 1), 12, 12, angle))),
    ),
  ),
  'check-lot-1': chequeLots(1),
  'check-lot-2': chequeLots(2),
  'check-lot-3': chequeLots(3),
  'check-thin': glyph(() => [fine(tick(12, 12, 9))]),
  'cross-thin': glyph(() => [fine(...plus(12, 12, 10.5, 45))]),
  clock: glyph(() => [fine(...clock(12, 12, 9.75))]),
  'cards-plus': cardWith(() => [band(...plus(18.5, 18, 3.5))]),
  'cards-more': cardWith(() => [15, 18.5, 22].map(x => dot(x, 19))),
  'cards-cross': cardWith(() => [band(...plus(19, 18, 4, 45))]),
  'cards-check': cardWith(() => [band(tick(18.5, 18, 3.7))]),
}
