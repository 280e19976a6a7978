/*
 * Builds the choices of two movement filters as lists of value and label, one list per language.
 * The labels are written once per value in both languages, and `options` turns them into the lists
 * that `filterOptions` groups by language.
 */
import type { Locale } from '@/utils/constants'

type Option = { value: string; label: string }

function options(labels: Record<string, Record<Locale, string>>): Record<Locale, Option[]> {
  // Entries keep the order in which they are written, so that is also the order of the choices. In
  // Portuguese, `check` becomes `{ value: 'check', label: 'Cheques' }`.
  const list = (locale: Locale) => Object.entries(labels).map(([value, label]) => ({ value, label: label[locale] }))
  return { PT: list('PT'), EN: list('EN') }
}

const movementsTypes = options({
  telephoneBanking: { PT: 'Banca Telefónica', EN: 'Telephone Banking' },
  check: { PT: 'Cheques', EN: 'Check' },
  credit: { PT: 'Crédito', EN: 'Credit' },
  debit: { PT: 'Débito', EN: 'Debit' },
  payment: { PT: 'Pagamentos', EN: 'Payment' },
  onlinePayment: { PT: 'Pagamentos Online', EN: 'Online Payment' },
  atm: { PT: 'ATM', EN: 'ATM' },
  directDebit: { PT: 'Débitos Directos', EN: 'Direct Debit' },
  transfer: { PT: 'Transferências', EN: 'Transfer' },
  bankTeller: { PT: 'Bank Teller', EN: 'Bank Teller' },
  pricing: { PT: 'Preçário', EN: 'Pricing' },
  other: { PT: 'Outros', EN: 'Other' },
})

/**
 * `debit` and `credit` occur in both lists, but their Portuguese labels are plural here.
 */
const transactionsTypes = options({
  debit: { PT: 'Débitos', EN: 'Debit' },
  credit: { PT: 'Créditos', EN: 'Credit' },
})

/** The choices of a movement filter, which the bank's web front-end hands to its reducer. No screen here draws them. */
export const filterOptions = {
  PT: { movementsTypes: movementsTypes.PT, transactionsTypes: transactionsTypes.PT },
  EN: { movementsTypes: movementsTypes.EN, transactionsTypes: transactionsTypes.EN },
}
