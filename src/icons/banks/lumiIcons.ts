/*
 * Builds a set of line pictograms that fill their box from edge to edge. A sketch is drawn first,
 * then measured, and the resulting move and scale are applied to it before the pen inks it.
 * Lettering goes through the same move and scale, but with a thinner pen. Because of that fitting,
 * the coordinates of a sketch matter relative to each other and not as final positions.
 */
import { linePictogram } from '../drawing'
import { dollar, pencil, tick } from '../figures'
import { arc, arrow, box, circle, type Line, line, lines, place } from '../lines'
import { pen } from '../shapes'
import * as sketches from '../sketches'
import { inFront, moved, spot } from '../sketches'

/**
 * Also taken off the span in spanning, since ink reaches half a line's weight beyond its points on
 * either side. A pen heavier than this would run over the edge.
 */
const WEIGHT = 1.7

/** The move and the scale that make a sketch span the box: this set leaves no margin. */
function spanning(sketch: Line[]) {
  // Measures the points of all lines together. The sketch needs some extent: an empty one turns
  // the move into NaN, and a single point divides by zero.
  const [xs, ys] = [sketch.flat().map(({ x }) => x), sketch.flat().map(({ y }) => y)]
  const [left, right, top, bottom] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)]
  // The longer side decides, so proportions hold. With x from 2 to 38 and y from 6 to 35, the
  // scale is 38.25 / 36 = 1.0625 and the move in x is 20 - 21.25 = -1.25. So 2 lands on 0.875 and
  // 38 on 39.125, and half the pen, 0.85, just fits outside them.
  const scale = (39.95 - WEIGHT) / Math.max(right - left, bottom - top)
  return [20 - (scale * (left + right)) / 2, 20 - (scale * (top + bottom)) / 2, scale] as const
}

const lumi = (draw: () => Line[], { weight = WEIGHT, lettering = (): Line[] => [] } = {}) =>
  linePictogram(() => {
    const sketch = draw()
    const fit = spanning(sketch)
    // The lettering is not measured, so it has to lie within the sketch to stay inside the box.
    return [pen(weight)(...moved(sketch, ...fit)), pen(1.2)(...moved(lettering(), ...fit))]
  })

const outOfWallet = (rising: () => Line[]) => lumi(() => inFront(sketches.wallet(18), ...rising()))

/** Each 3.4 wide and 5.5 high. */
const letters = {
  // The spine is a line of its own, so that the rounding of the bowl leaves the left corners
  // sharp.
  D: () => [line('0,0 0,5.5'), line('0,0 3.4,0 3.4,5.5 0,5.5', 2.2)],
  E: () => lines('3.2,0 0,0 0,5.5 3.2,5.5 | 0,2.7 2.6,2.7'),
  N: () => lines('0,5.5 0,0 3.4,5.5 3.4,0'),
  O: () => [box(0, 0, 3.4, 5.5, 1.6)],
  P: () => [line('0,5.5 0,0 3.4,0~1.5 3.4,3.1~1.5 0,3.1')],
  S: () => [line('3.1,0 0,0 0,2.75 3.4,2.75 3.4,5.5 0.2,5.5', 1.3)],
  T: () => lines('0,0 3.4,0 | 1.7,0 1.7,5.5'),
  U: () => [line('0,0 0,5.5 3.4,5.5 3.4,0', 1.6)],
  V: () => lines('0,0 1.7,5.5 3.4,0'),
}

const { D, E, N, O, P, S, T, U, V } = letters

function lettered(...words: (() => Line[])[][]) {
  // Keeps the rows centred on y 18.35 for any number of words: one row runs from 15.6 to 21.1, two
  // run from 11.7 to 25.
  const top = 19.5 - words.length * 3.9
  // Letters advance by 5.6, so a fourth one ends at 27.2, clear of the clasp at x 32. A fifth
  // would end at 32.8 and cross it.
  return lumi(() => [box(2, 7, 36, 27, 3), line('38,17 32,17 32,24 38,24', 3), line('7,30 13,30')], {
    lettering: () =>
      words.flatMap((word, row) => word.flatMap((letter, at) => moved(letter(), 7 + at * 5.6, top + row * 7.8))),
  })
}

const pairOfCards = () => inFront([box(2, 14, 30, 21, 2.5)], box(8, 6, 30, 21, 2.5))

/**
 * laterDrawings finds a pictogram here by its full name, and a key that doesn't match draws
 * nothing without an error. In the scheduled payments, slice drops the sixth day box, at 21,25,
 * because the tick at 23,27 takes its place.
 */
export const lumiIcons = {
  'current-account-lumi': lumi(() => sketches.noteStack(circle(16, 24, 5.6, 6.4), ...dollar(16, 24, 0.8))),
  'term-account-lumi': lumi(() => [
    box(3, 4, 34, 32, 3),
    ...sketches.wheel(13.5, 20, 4.8),
    ...[15, 20, 25].flatMap(y => [24.5, 28.3, 32.1].map(x => spot(x, y))),
  ]),
  'credit-account-lumi': lumi(() => [...sketches.coinAndStack(), ...lines('2,11 4.5,13.3 | 8,6.5 9.3,9.6')]),
  'cardless-withdrawal-lumi': lumi(sketches.noteFromSlot),
  'currency-exchange-lumi': lumi(() => [
    ...sketches.coin(16, 23, 7.5),
    circle(27.8, 14, 4.8),
    arc(21, 19.5, 18, 150, 290),
    arc(21, 19.5, 18, -20, 110),
  ]),
  'checks-lumi': lumi(() => sketches.chequeWithDollar(line('20,30.5 33,30.5'))),
  'personal-finances-lumi': lumi(() =>
    sketches.receipt(...lines('15,8.5 25,8.5 | 13,15 27,15 | 13,20 18,20 | 13,25 18,25'), ...dollar(25, 24, 0.95)),
  ),
  'savings-lumi': lumi(() => sketches.target(15.5, 8)),
  'patrimony-lumi': lumi(() =>
    sketches.building([8, 16, 24, 32], circle(20, 9.6, 1.7), ...lines('5,33 35,33 | 3,37 37,37')),
  ),
  'pending-operations-lumi': lumi(sketches.documentAndPencil),
  'mobile-payment-lumi': outOfWallet(() => sketches.mobile(13, 2, 22)),
  'phone-accounts-lumi': outOfWallet(() => sketches.smallHandset(11, -1.5, 0.72)),
  'services-payments-lumi': outOfWallet(sketches.twoNotes),
  'taxes-payment-lumi': outOfWallet(() => [box(9, 2, 22, 22, 2), ...lines('14,7.5 26,7.5 | 14,12 22,12')]),
  'transfer-lumi': lumi(() => [
    place(box(-14, -7, 28, 14, 2), 20, 20, -45),
    ...dollar(20, 20),
    ...arrow(line('4,15 14,5'), 2.8),
    ...arrow(line('26,35 36,25'), 2.8),
  ]),
  'scheduled-payments-lumi': lumi(
    () => [
      line('10,6 2,6 2,37 29,37 29,6 21,6', 2),
      box(10, 3, 11, 6, 1.5),
      ...[15, 25].flatMap(y => [6, 13.5, 21].map(x => box(x, y, 4, 4, 0.8))).slice(0, -1),
      tick(23, 27, 2.6),
      pencil(35.5, 37, -90, 30),
    ],
    { weight: 1.4 },
  ),
  'payments-topup-lumi': lettered([T, O, P], [U, P]),
  'payments-netvend-lumi': lettered([N, E, T], [V, E, N, D]),
  'payments-dstv-lumi': lettered([D, S, T, V]),
  'card-require-lumi': lumi(() => inFront(sketches.plusSeal(31, 31, 7), ...pairOfCards(), line('2,20 32,20'))),
  'my-cards-lumi': lumi(() => [
    ...pairOfCards(),
    circle(21.5, 21, 2.8),
    circle(25.2, 21, 2.8),
    ...lines('7,30 11,30 | 15,30 19,30 | 23,30 27,30'),
  ]),
  'request-savings-account-lumi': lumi(sketches.piggyBank),
  'angola-payments-lumi': lumi(sketches.closedWallet),
  'frequent-operations-lumi': lumi(sketches.bookmark),
}
