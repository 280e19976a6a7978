/*
 * Builds, for one edition, the record from menu id to the name of its pictogram. A shared table
 * gives the base names, the bill payments join them on request, and one id may be left out. The
 * suffix is then put behind each name that remains.
 */
import type { MenuId } from '@/utils/constants'

/** The bill payments, which few editions have. Their pictograms carry the menu id as their name. */
const billPayments = ['payments-topup', 'payments-netvend', 'payments-dstv'] as const satisfies MenuId[]

/**
 * The key type takes out the bill payments, so a new menu id does not compile until it stands
 * either here or in that list.
 */
const pictograms: Record<Exclude<MenuId, (typeof billPayments)[number]>, string> = {
  'current-accounts': 'current-account',
  'term-accounts': 'term-account',
  'credit-accounts': 'credit-account',
  'service-payments': 'services-payments',
  'phone-payments': 'mobile-payment',
  'phone-account-payments': 'phone-accounts',
  'taxes-payments': 'taxes-payment',
  patrimony: 'patrimony',
  transfers: 'transfer',
  checks: 'checks',
  'goal-savings': 'savings',
  'scheduled-payment': 'scheduled-payments',
  'cardless-withdrawal': 'cardless-withdrawal',
  'exchange-rate': 'currency-exchange',
  'personal-finances': 'personal-finances',
  'pending-operations': 'pending-operations',
  cards: 'my-cards',
  'request-card': 'card-require',
  'request-savings-account': 'request-savings-account',
  'angola-payments': 'angola-payments',
  'transfers-frequent-operations': 'frequent-operations',
  'payments-frequent-operations': 'frequent-operations',
  'scheduled-transfers': 'scheduled-transfers',
}

type Differences = { withBillPayments?: boolean; without?: keyof typeof pictograms }

/** An edition's map from menu id to icon name. */
export function optionIcons(suffix: string, { withBillPayments, without }: Differences = {}): Record<string, string> {
  const rows = [...Object.entries(pictograms), ...(withBillPayments ? billPayments.map(id => [id, id]) : [])]
  // With the suffix `lumi`, `cards` gives `my-cards-lumi`. An id left out has no key at all.
  return Object.fromEntries(rows.filter(([id]) => id !== without).map(([id, name]) => [id, `${name}-${suffix}`]))
}
