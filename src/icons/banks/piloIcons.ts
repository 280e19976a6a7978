/*
 * Builds a set of white line pictograms, partly from shared sketches and partly from lines drawn
 * here. The sketches yield plain lines, which can still be moved, scaled or hidden behind one
 * another, and the pen turns them into shapes as the last step. Several entries share a wallet
 * held in a hand and differ in the sign on it or in what rises from it.
 */
import { WHITE } from '../colorRoles'
import { linePictogram } from '../drawing'
import { dollar, pencil } from '../figures'
import { arrow, box, circle, type Line, line, lines, place, polygon } from '../lines'
import { coinStack } from '../motifs'
import { behind, pen } from '../shapes'
import * as sketches from '../sketches'
import { inFront, moved, spot } from '../sketches'

/**
 * WHITE replaces the colour that linePictogram uses by default, which the other line sets here
 * rely on.
 */
const pilo = (draw: () => Line[]) => linePictogram(() => [pen(1.4)(...draw())], WHITE)

/**
 * The sign is typed after dollar, so a figure with the same parameters, such as percent, can stand
 * in for it.
 */
function walletInHand(sign: typeof dollar, ...rising: Line[]) {
  const wallet = [box(9, 12.5, 24, 13.5, 2), line('33,17 27.5,17 27.5,21.5 33,21.5', 2.2), ...sign(18, 19.3, 0.9)]
  // The wallet hides the lower part of what rises behind it. The hand is added afterwards and not
  // cut, so its own move and scale must fit it under the wallet.
  return [...inFront(wallet, ...rising), ...moved(sketches.inHand(), 2, 5.5, 0.9)]
}

/**
 * With nothing rising, the services and taxes wallets are lifted by 5, which takes the wallet's
 * top from 12.5 to 7.5. The handset of the phone accounts is added outside walletInHand, so the
 * wallet hides none of it. In the scheduled payments, the box given to behind is not drawn: it
 * stands for the coin stack's outline and cuts the clock there.
 */
export const piloIcons = {
  'current-account-pilo': pilo(() =>
    inFront(sketches.tickSeal(31.5, 31, 6.5), ...moved(sketches.noteStack(...dollar(15, 24, 1.1)), 0, -3)),
  ),
  'term-account-pilo': pilo(sketches.safe),
  'credit-account-pilo': pilo(() => [
    polygon('18,3 33,13 3,13'),
    box(5, 18, 20, 11, 1.5),
    circle(15, 23.5, 2.5),
    box(3, 33.5, 30, 3.5, 1),
    ...arrow(line('28.5,23.5 38,23.5'), 3.2),
  ]),
  'cardless-withdrawal-pilo': pilo(() => [
    line('9,29 3,29 3,2.5 37,2.5 37,29 31,29', 2.5),
    box(12, 7, 16, 10, 1),
    ...[9, 15].flatMap(y => [spot(7.5, y), spot(32.5, y)]),
    line('9,22 31,22'),
    line('13,22 13,38 27,38 27,22', 1.5),
    ...dollar(20, 30),
  ]),
  'currency-exchange-pilo': pilo(() => sketches.coinsInArrows(sketches.yen)),
  'checks-pilo': pilo(() => sketches.chequeWithDollar(...[18, 21.5, 25, 28.5, 32].map(x => spot(x, 30.5)))),
  'personal-finances-pilo': pilo(() =>
    inFront(
      [box(21, 16, 16, 22, 2), line('25,21 33,21'), ...[26, 30, 34].flatMap(y => [25, 29, 33].map(x => spot(x, y)))],
      ...moved(sketches.receipt(...lines('13,10 27,10 | 13,16 22,16 | 13,22 22,22')), -5, 0),
    ),
  ),
  'savings-pilo': pilo(() => sketches.target(15.5, 10.5, 5.5)),
  'patrimony-pilo': pilo(() => sketches.building([10, 20, 30], box(3, 33, 34, 4, 1))),
  'pending-operations-pilo': pilo(() => [
    line('9,6 2,6 2,33 25,33 25,6 18,6', 2),
    box(9, 3, 9, 5.5, 1.5),
    line('29,10 29,37 7,37', 2),
    ...dollar(13.5, 16.5, 0.9),
    ...lines('7,24.5 20,24.5 | 7,28.5 20,28.5'),
    pencil(35.5, 37, -90, 30),
  ]),
  'mobile-payment-pilo': pilo(() => walletInHand(dollar, ...sketches.mobile(14, 1.5, 20))),
  'phone-accounts-pilo': pilo(() => [
    ...walletInHand(dollar),
    ...moved(sketches.smallHandset(-12, -12, 1), 21, 8.2, 0.62, 135),
  ]),
  'services-payments-pilo': pilo(() => moved(walletInHand(dollar), 0, -5)),
  'taxes-payment-pilo': pilo(() => moved(walletInHand(sketches.percent), 0, -5)),
  'transfer-pilo': pilo(() => sketches.noteStack(...sketches.coin(16, 24, 6.3))),
  'scheduled-payments-pilo': pilo(() => [
    ...coinStack(24, 24, 14, 3),
    ...behind(
      box(24, 24, 14, 13.5),
      circle(17.5, 17.5, 15),
      line('17.5,10 17.5,17.5 12.5,21'),
      ...[0, 90, 180, 270].map(angle => place(line('11,0 15,0'), 17.5, 17.5, angle)),
    ),
  ]),
  'card-require-pilo': pilo(() => sketches.cardWithPlus(30.5)),
  'my-cards-pilo': pilo(() => sketches.twoCards(line('7,29.5 14,29.5'))),
  'request-savings-account-pilo': pilo(sketches.piggyBank),
  'angola-payments-pilo': pilo(sketches.closedWallet),
  'frequent-operations-pilo': pilo(sketches.bookmark),
}
