/*
 * Builds a set of line pictograms from the shared sketches, nearly all drawing being done there.
 * The entries differ in the sketch they choose and the position, size or sign they hand to it.
 */
import { linePictogram } from '../drawing'
import { dollar, euro } from '../figures'
import { type Line, lines } from '../lines'
import { pen } from '../shapes'
import * as sketches from '../sketches'

/**
 * Weight and pen style are fixed here for the whole set. The sketch is called without arguments,
 * so one that needs some is wrapped in an arrow function below.
 */
const ondra = (draw: () => Line[]) => linePictogram(() => [pen(1.4, 'square')(...draw())])

/**
 * There is no entry for the mobile payment, and laterDrawings skips that name for this set.
 */
export const ondraIcons = {
  'current-account-ondra': ondra(sketches.folderWithCoin),
  'credit-account-ondra': ondra(sketches.coinAndStack),
  'cardless-withdrawal-ondra': ondra(sketches.noteFromSlot),
  'currency-exchange-ondra': ondra(() => sketches.coinsInArrows(euro)),
  'checks-ondra': ondra(sketches.foldedCheque),
  'patrimony-ondra': ondra(sketches.pieChart),
  'pending-operations-ondra': ondra(sketches.tickedDocument),
  'personal-finances-ondra': ondra(() => sketches.receiptRoll(...dollar(17, 19, 1.6))),
  'transfer-ondra': ondra(sketches.folderWithArrow),
  'term-account-ondra': ondra(() => sketches.target(15.5, 10.5, 5.5)),
  'savings-ondra': ondra(sketches.piggyBank),
  'scheduled-payments-ondra': ondra(() => sketches.calendar(...sketches.calendarSpots())),
  'services-payments-ondra': ondra(() => sketches.receipt(...sketches.bolt(20, 18))),
  'phone-accounts-ondra': ondra(() => sketches.smallHandset(-0.5, -0.5, 1.7)),
  'taxes-payment-ondra': ondra(() => sketches.building([8, 16, 24, 32], ...lines('5,33 35,33 | 3,37 37,37'))),
  'card-require-ondra': ondra(() => sketches.cardWithPlus(20)),
  'my-cards-ondra': ondra(() => sketches.twoCards(...sketches.cardDashes())),
  'request-savings-account-ondra': ondra(sketches.safeWithPlus),
  'angola-payments-ondra': ondra(sketches.closedWallet),
  'frequent-operations-ondra': ondra(sketches.bookmark),
}
