/*
 * Builds a set of line pictograms in one pen weight, from shared sketches and from the lines of a
 * few motifs. Payments and phone accounts reuse inHand, which sets the given lines in a hand. One
 * finished drawing comes from the morv set, so loading this set loads that one as well.
 */
import { linePictogram } from '../drawing'
import { euro } from '../figures'
import { box, type Line, line, place } from '../lines'
import { calendarDays, curvedArrow, deskPhone, emblem } from '../motifs'
import { pen } from '../shapes'
import * as sketches from '../sketches'
import { inFront, inHand } from '../sketches'
import { morvIcons } from './morvIcons'

const salvek = (draw: () => Line[]) => linePictogram(() => [pen(1.8)(...draw())])

/**
 * The borrowed 'angola-payments-morv' is already inked, so the pen of 1.8 doesn't apply to it, and
 * a change there shows here too. curvedArrow yields a single line and needs the array around it,
 * while emblem yields a list and is passed as it is.
 */
export const salvekIcons = {
  'current-account-salvek': salvek(() => inFront(sketches.wallet(19), box(8, 3, 24, 22, 2), ...euro(20.5, 11))),
  'term-account-salvek': salvek(() => [
    ...sketches.target(13.5, 6.5),
    ...[0, 90, 180, 270].map(angle => place(line('10.5,0 16.5,0'), 18.5, 21.5, angle)),
  ]),
  'credit-account-salvek': salvek(sketches.coinAndStack),
  'cardless-withdrawal-salvek': salvek(sketches.noteFromSlot),
  'currency-exchange-salvek': salvek(() => sketches.coinsInArrows(euro)),
  'checks-salvek': salvek(() => sketches.chequeWithDollar(line('20,30.5 33,30.5'))),
  'personal-finances-salvek': salvek(sketches.foldedReceipt),
  'savings-salvek': salvek(sketches.safe),
  'patrimony-salvek': salvek(emblem),
  'pending-operations-salvek': salvek(sketches.documentAndPencil),
  'mobile-payment-salvek': salvek(() => inHand(...sketches.mobile(14, 2, 19.5))),
  'phone-accounts-salvek': salvek(() => inHand(...deskPhone())),
  'services-payments-salvek': salvek(() => inHand(...sketches.coin(21, 12, 9.5))),
  'taxes-payment-salvek': salvek(() => inHand(...sketches.coin(21, 12, 9.5, sketches.percent))),
  'transfer-salvek': salvek(() => [curvedArrow()]),
  'scheduled-payments-salvek': salvek(() => sketches.calendar(...calendarDays())),
  'card-require-salvek': salvek(() => sketches.cardWithPlus(30.5)),
  'my-cards-salvek': salvek(() => sketches.twoCards(line('7,29.5 14,29.5'))),
  'request-savings-account-salvek': salvek(sketches.safeWithPlus),
  'angola-payments-salvek': morvIcons['angola-payments-morv'],
  'frequent-operations-salvek': salvek(sketches.bookmark),
}
