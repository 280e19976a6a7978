/*
 * Maps icon names to line pictograms: a sketch supplies centre lines on the grid of 40, one shared
 * pen width turns them into a path, and that path is kept after its first use.
 */
import { linePictogram } from '../drawing'
import { dollar, euro } from '../figures'
import { type Line, lines } from '../lines'
import { pen } from '../shapes'
import * as sketches from '../sketches'

/**
 * No role is passed, so the colour is the theme's primary. The width of 1.6 becomes 1.6 × 300 / 40
 * = 12 units in the box of 300. Sketches that need arguments are wrapped in a function, because
 * `draw` must stay uncalled until the icon is first shown.
 */
const triona = (draw: () => Line[]) => linePictogram(() => [pen(1.6)(...draw())])

/**
 * Two names share this drawing, so its path is built once for both and a change shows under both.
 */
const wallet = triona(sketches.closedWallet)

export const trionaIcons = {
  'current-account-triona': triona(sketches.folderWithCoin),
  'credit-account-triona': triona(() => sketches.inHand(...sketches.coin(21, 12, 9.5))),
  'term-account-triona': triona(() => sketches.target(15.5, 10.5, 5.5)),
  'cardless-withdrawal-triona': triona(sketches.noteFromSlot),
  'currency-exchange-triona': triona(() => sketches.coinsInArrows(euro)),
  'checks-triona': triona(sketches.foldedCheque),
  'personal-finances-triona': triona(() =>
    sketches.receiptRoll(...dollar(17, 13.5, 1.15), ...lines('10,23.5 24,23.5 | 10,28.5 24,28.5')),
  ),
  'savings-triona': triona(sketches.piggyBank),
  'patrimony-triona': triona(sketches.pieChart),
  'pending-operations-triona': triona(sketches.tickedDocument),
  'mobile-payment-triona': wallet,
  'phone-accounts-triona': triona(() => sketches.smallHandset(-0.5, -0.5, 1.7)),
  'services-payments-triona': triona(() =>
    sketches.inFront([...sketches.wallet(16), ...sketches.tickSeal(15, 26.5, 6)], ...sketches.twoNotes()),
  ),
  'taxes-payment-triona': triona(() => sketches.receipt(...sketches.percent(20, 18, 1.7))),
  'transfer-triona': triona(sketches.folderWithArrow),
  'scheduled-payments-triona': triona(sketches.calendarWithClock),
  'card-require-triona': triona(() => sketches.cardWithPlus(20)),
  'my-cards-triona': triona(() => sketches.twoCards(...sketches.cardDashes())),
  'request-savings-account-triona': triona(sketches.safeWithPlus),
  'frequent-operations-triona': triona(sketches.bookmark),
  'angola-payments-triona': wallet,
}
