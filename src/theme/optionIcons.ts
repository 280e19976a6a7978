const pictograms = {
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

type Differences = {
  /** Further menu ids, whose pictograms carry the id as their name. */
  plus?: string[]
  without?: keyof typeof pictograms
}

/** An edition's map from menu id to icon name. */
export function optionIcons(suffix: string, { plus = [], without }: Differences = {}): Record<string, string> {
  const rows = [...Object.entries(pictograms), ...plus.map(id => [id, id])]
  return Object.fromEntries(rows.filter(([id]) => id !== without).map(([id, name]) => [id, `${name}-${suffix}`]))
}
