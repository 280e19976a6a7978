/*
 * Builds a set of coloured pictograms straight from the shared motifs, areas included, where the
 * line sets keep just the lines. An entry that needs other colours than the default passes its own
 * list of colour roles. A change to a motif therefore shows here and in the other sets that use
 * it.
 */
import { DARK, PRIMARY, PRIMARY_LIGHT } from '../colorRoles'
import { pictogram } from '../drawing'
import * as motifs from '../motifs'

export const quelmoIcons = {
  'current-account-quelmo': pictogram(motifs.currentAccount),
  'term-account-quelmo': pictogram(motifs.termAccount),
  'credit-account-quelmo': pictogram(motifs.creditAccount),
  'cardless-withdrawal-quelmo': pictogram(motifs.cashMachine),
  'currency-exchange-quelmo': pictogram(motifs.currencyExchange),
  'checks-quelmo': pictogram(motifs.cheque),
  'personal-finances-quelmo': pictogram(motifs.calculator),
  'savings-quelmo': pictogram(motifs.target),
  'patrimony-quelmo': pictogram(motifs.briefcase),
  'pending-operations-quelmo': pictogram(motifs.documents),
  'mobile-payment-quelmo': pictogram(motifs.phoneInHand),
  'phone-accounts-quelmo': pictogram(motifs.phoneBillInHand, [PRIMARY_LIGHT, DARK, PRIMARY]),
  'services-payments-quelmo': pictogram(motifs.coinsInHand),
  'taxes-payment-quelmo': pictogram(motifs.publicBuildingInHand),
  'transfer-quelmo': pictogram(motifs.curledNote),
  'scheduled-payments-quelmo': pictogram(motifs.calendar),
  'card-require-quelmo': pictogram(() => {
    const card = motifs.newCard()
    // Copies the card and its areas, adding a literal colour in place of a theme role. The spread
    // suits areas given as one object; a list would lose its array form.
    return { ...card, areas: { ...card.areas, fixedColor: '#dbecff' } }
  }),
  'my-cards-quelmo': pictogram(motifs.twoCards),
  'request-savings-account-quelmo': pictogram(motifs.requestTermAccount),
  'angola-payments-quelmo': pictogram(motifs.wallet, [PRIMARY_LIGHT, DARK, PRIMARY]),
  'frequent-operations-quelmo': pictogram(motifs.bookmark, [PRIMARY_LIGHT, DARK]),
}
