/*
 * Draws product icons in two main styles: motifs painted in up to three theme colours, and tinted
 * bodies surrounded by dots. A few plain glyphs on the grid of 24 stand among them. Drawings used
 * under several names are made once as constants, so those names also share the cached shapes.
 */
import { DARK, PRIMARY, PRIMARY_LIGHT } from '../colorRoles'
import { glyph, pictogram } from '../drawing'
import { arc, box, circle, close, type Line, line, lines, place, polygon } from '../lines'
import * as motifs from '../motifs'
import { band, behind, dot, fine, solid } from '../shapes'

/** A tinted body and its lines, with dots around. No two lines touch, since the even-odd rule would open the joint. */
const dotted = (draw: () => [body: Line, ...others: Line[]], dots = '4,7 10,2.5 36,5 37.5,33 3,35') =>
  pictogram(
    () => {
      // The first line is both filled and traced, so it has to be a closed loop. The others are
      // only traced and may be open.
      const [body, ...others] = draw()
      // `line` serves here as a parser: with no radius it returns the written points unchanged,
      // and each becomes the centre of a dot.
      return { areas: [solid(body), ...line(dots).map(({ x, y }) => dot(x, y, 1.5))], details: [band(body, ...others)] }
    },
    [PRIMARY_LIGHT, PRIMARY],
    { fillRule: 'evenodd' },
  )

/**
 * The order of roles is the order of painting, and each role fixes both layer and colour. Here the
 * details go down first, then the outline, and the flat areas last, on top of both. Reordering the
 * list changes what covers what, not which colour a layer gets.
 */
const cards = pictogram(motifs.twoCards, [PRIMARY, DARK, PRIMARY_LIGHT])
const expenses = pictogram(motifs.calculator, [PRIMARY, DARK, PRIMARY_LIGHT])
const payments = pictogram(motifs.wallet, [PRIMARY_LIGHT, DARK, PRIMARY])
const patrimony = pictogram(motifs.briefcase, [DARK, PRIMARY_LIGHT, PRIMARY])
const transfer = pictogram(motifs.curledNote, [DARK, PRIMARY, PRIMARY_LIGHT])
const currencyExchange = pictogram(motifs.currencyExchange, [DARK, PRIMARY_LIGHT, PRIMARY])
/**
 * Without roles the default order applies: areas, then details, then the outline on top.
 */
const withdrawal = pictogram(motifs.cashMachine)

export const productGlyphs = {
  cards,
  expenses,
  pay1: payments,
  pay2: dotted(() => [
    box(10, 8, 23, 15),
    line('14.5,13 28.5,13'),
    line('7,31 11,27.5~4 23,27.5~1.8 23,31.1~1.8 17,31.1'),
    line('8,35.5 25,35.5~6 34,28'),
  ]),
  patrimony1: patrimony,
  patrimony2: dotted(() => [
    polygon('20,5 37,15 3,15', 1.1),
    ...lines('11,19 11,29 | 17,19 17,29 | 23,19 23,29 | 29,19 29,29 | 8,33 32,33'),
  ]),
  savings1: pictogram(motifs.safe, [DARK, PRIMARY_LIGHT, PRIMARY]),
  savings2: dotted(
    () => [
      box(7, 7, 26, 25, 3),
      circle(22.5, 19.5, 5.5),
      ...lines('22.5,19.5 23.7,18.3 | 12,15.5 12,23.5 | 11,35.5 14,35.5 | 26,35.5 29,35.5'),
    ],
    '3,9 9,2.5 36,4 37.5,29 2.5,30',
  ),
  transfer1: transfer,
  transfer2: dotted(
    () => [
      box(4, 14, 32, 20),
      arc(21, 24, 5.5, 50, 310),
      ...lines('18.5,22.5 22,22.5 | 18.5,25.5 22,25.5 | 9,24 10,24 | 30,24 31,24'),
    ],
    '12,8 20,5 28,8',
  ),
  'folder-drawer': glyph(() => [
    band(box(3, 11, 18, 10), line('3.2,12.5 6,3 18,3 20.8,12.5', 2), ...lines('9,7 15,7 | 10,16 14,16')),
  ]),
  'bank-cards': glyph(() => [band(box(2, 8, 16, 12), line('2,12.5 18,12.5'), line('6,4 22,4 22,16', 3))]),
  'currency-exchange1': currencyExchange,
  'currency-exchange2': dotted(() => [
    circle(16, 23, 9.5),
    circle(16, 23, 4.5),
    ...behind(circle(16, 23, 9.5), arc(25, 16, 9.5, 150, 490), arc(25, 16, 4.5, 150, 490)),
  ]),
  'patrimony-donut-chart': glyph(() => {
    // The outer arc runs forwards and the inner one back, so the loop follows the ring. The inner
    // arc is trimmed by more degrees because its radius is smaller: 10.5 × sin 4° and 5.5 × sin
    // 7.6° are both about 0.73, which keeps the gaps evenly wide. For 0 to 60, the arcs run from 4
    // to 56 and from 52.4 to 7.6.
    const slice = (from: number, to: number) =>
      close([...arc(12, 12, 10.5, from + 4, to - 4), ...arc(12, 12, 5.5, to - 7.6, from + 7.6)])
    // The slices start at twelve o'clock and share their limits; together they span 90 + 60 + 210
    // = 360 degrees.
    return [solid(slice(-90, 0), slice(0, 60), slice(60, 270))]
  }),
  'hand-holding-coin': glyph(() => [
    fine(
      circle(13.5, 6.8, 4.5),
      line('13.5,5.5 13.5,8.1'),
      ...motifs.openHand().map(part => place(part, 0, 0, 0, 0.6)),
    ),
  ]),
  'opposite-arrows': glyph(() =>
    [0, 180].map(angle => fine(place(polygon('-6,-7.2 4,-7.2 4,-10 10,-5.5 4,-1 4,-3.8 -6,-3.8'), 12, 12, angle))),
  ),
  checks1: pictogram(motifs.cheque, [PRIMARY_LIGHT, DARK, PRIMARY]),
  checks2: dotted(() => [
    box(5, 15, 30, 15),
    ...lines('10,20 21,20 | 23,25 30,25 | 9,34 31,34'),
    place(polygon('-3,0~1.1 4,-2 18,-2 18,2 4,2', 1.5), 13, 9.5, -8),
  ]),
  withdrawal1: withdrawal,
  withdrawal2: dotted(() => [
    circle(20, 27, 7.5),
    line('9,22 6,22 6,9 34,9 34,22 31,22', 2.5),
    ...lines('12,15 28,15 | 20,24.5 20,29.5'),
  ]),

  'current-account': pictogram(motifs.currentAccount),
  'credit-account': pictogram(motifs.creditAccount),
  'goal-account': pictogram(motifs.target),
  'term-account': pictogram(motifs.termAccount),
  'cards-2': cards,
  'expenses-2': expenses,
  'currency-exchange-3': currencyExchange,
  'checks-3': pictogram(motifs.cheque),
  patrimony,
  payments,
  'pending-operations': pictogram(motifs.documents, [PRIMARY_LIGHT, DARK, PRIMARY]),
  'schedule-2': pictogram(motifs.calendar, [PRIMARY_LIGHT, DARK, PRIMARY]),
  transfer,
  'withdrawal-3': withdrawal,
}
