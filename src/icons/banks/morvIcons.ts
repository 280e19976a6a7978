/*
 * Builds a set of one-colour pictograms in two ways. Some reuse a shared motif, of which linesOf
 * keeps the lines and leaves out the coloured areas. The others are composed here from lines that
 * band, fine, solid and dot turn into shapes. Both ways end in linePictogram, so the entries can
 * be used alike, and the salvek set borrows one of them as it stands.
 */
import { linePictogram, type Motif } from '../drawing'
import { pencil, tick } from '../figures'
import { arc, arrow, box, circle, line, lines, place, polygon } from '../lines'
import * as motifs from '../motifs'
import { band, behind, dot, fine, solid } from '../shapes'

const linesOf = (motif: Motif) =>
  linePictogram(() => {
    // A motif may lack details or outline, and the empty defaults let it pass. Its areas are not
    // read at all, so a motif that shows something by colour alone would lose it here.
    const { details = [], outline = [] } = motif()
    return [...details, ...outline]
  })

/**
 * Spokes are drawn once along the x axis from 0,0, then turned and moved by place. In the term
 * account, '6,0 9,0' about 22,19 begins right on the circle of radius 6 and ends 3 units outside
 * it. If that circle changes, the spokes have to change with it.
 */
export const morvIcons = {
  'current-account-morv': linePictogram(() => [
    band(box(3, 13, 29, 20, 3), line('9,8 37,8 37,27', 4), circle(17.5, 23, 4.5)),
    dot(8.5, 23),
    dot(26.5, 23),
  ]),
  'term-account-morv': linePictogram(() => [
    band(box(4, 5, 32, 28, 3), circle(22, 19, 6), ...lines('10,33 10,36.5 | 30,33 30,36.5 | 9,14 9,24')),
    band(...[45, 135, 225, 315].map(angle => place(line('6,0 9,0'), 22, 19, angle))),
    dot(22, 19, 1.75),
  ]),
  'credit-account-morv': linePictogram(() => {
    const coin = circle(23.5, 17.5, 11.5)
    // The letters are laid out from 0,0, 14.4 wide and 6 high. Placed at 16.3,14.3 their middle
    // falls on x 16.3 + 7.2 = 23.5, the centre of the coin.
    const akz = lines('0,6 2,0 4,6 | 0.7,4.3 3.3,4.3 | 6.2,0 6.2,6 | 9.2,0 6.4,3 9.3,6 | 11.2,0 14.4,0 11.2,6 14.4,6')
    return [
      band(...motifs.coinStack(2, 23.5, 11.5, 3), ...behind(box(2, 23.5, 11.5, 13.5), coin)),
      band(arc(23.5, 17.5, 15.5, -65, -25), arc(23.5, 17.5, 15.5, 25, 85)),
      fine(...akz.map(part => place(part, 16.3, 14.3))),
    ]
  }),
  'cardless-withdrawal-morv': linesOf(motifs.cashMachine),
  'currency-exchange-morv': linesOf(motifs.currencyExchange),
  'checks-morv': linesOf(motifs.cheque),
  'personal-finances-morv': linePictogram(() => [
    band(box(4, 27, 7, 9, 1.5), box(16.5, 23, 7, 13, 1.5), box(29, 17, 7, 19, 1.5)),
    band(...arrow(line('4,20 14,10 20,16 32,4'), 4)),
  ]),
  'savings-morv': linePictogram(() => [
    band(arc(19, 21, 14, -28, 298), arc(19, 21, 6.5, -12, 282)),
    ...motifs.dart(19, 21, 23),
    dot(19, 21, 2),
    band(...[0, 90, 180, 270].map(angle => place(line('11,0 17,0'), 19, 21, angle))),
  ]),
  'patrimony-morv': linePictogram(() => [band(...motifs.emblem())]),
  'pending-operations-morv': linePictogram(() => {
    // Named because it serves twice: it is drawn, and it hides the part of the sheet behind it.
    // The seal reaches up to y 23, so the written lines, at 12 and 18, and the pencil, to its
    // right, need no cutting.
    const seal = circle(19.5, 30, 7)
    return [
      band(seal, tick(19.5, 30, 3), ...behind(seal, polygon('3,3 18,3~0 26,11~0 26,34 3,34', 2.5))),
      band(line('18,3 18,11 26,11', 2), ...lines('8,12 13,12 | 8,18 18,18'), pencil(34.5, 36, -90, 28)),
    ]
  }),
  'mobile-payment-morv': linesOf(motifs.phoneInHand),
  'phone-accounts-morv': linePictogram(() => [band(...motifs.deskPhone(), ...motifs.openHand())]),
  'services-payments-morv': linePictogram(() => [
    band(polygon('7,3~3 33,3~3 33,37 28.7,34 24.3,37 20,34 15.7,37 11.3,34 7,37'), line('14,28 26,28')),
    solid(polygon('22.5,6.5 21.2,13.8 26.5,13.8 17.5,25 18.8,17.7 13.5,17.7', 0.4)),
  ]),
  'taxes-payment-morv': linePictogram(() => [
    band(
      polygon('20,3.5 36,14 4,14'),
      ...lines('9,19 9,31 | 16.3,19 16.3,31 | 23.7,19 23.7,31 | 31,19 31,31 | 4,36 36,36'),
    ),
  ]),
  'transfer-morv': linePictogram(() => [band(motifs.curvedArrow())]),
  'scheduled-payments-morv': linePictogram(() => [
    band(...motifs.calendarPage(), line('4,15 36,15')),
    solid(...motifs.calendarDays()),
  ]),
  'card-require-morv': linesOf(motifs.newCard),
  'my-cards-morv': linesOf(motifs.twoCards),
  'request-savings-account-morv': linePictogram(() => [
    band(box(4, 17, 32, 19, 3), line('36,23 27,23 27,30 36,30', 3.5)),
    band(line('15.5,17 19,4.5 33.5,8.5 31.1,17', 2), line('9,17 6.5,8 15,5.6', 2)),
  ]),
  'angola-payments-morv': linePictogram(() => [
    band(box(4, 13, 32, 23, 3), line('5.5,13.4 30,3.5~2.2 30,13'), line('25,24.5 30,24.5')),
  ]),
  'frequent-operations-morv': linesOf(motifs.bookmark),
}
