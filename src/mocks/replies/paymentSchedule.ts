/*
 * Gives the filters and one page of a payment schedule. The payments list only what differs, and a
 * `map` fills in the rest from the position and the day.
 */
import type { MaturityFilters, MaturityPage } from '@/api/records/scheduledPayments'

/**
 * `defaultClient` must be the id of one of `clients`; here it is the first.
 */
export const getScheduledPaymentsFilters: MaturityFilters = {
  defaultClient: '000123456',
  defaultGroup: 'Conta 1',
  clients: [
    { id: '000123456', name: 'Ana Ferreira' },
    { id: '000123457', name: 'Padaria Ferreira' },
  ],
  groups: ['Conta1', 'Group1', 'Group2'],
}

/**
 * Entries are in order of day, and several share one, so code that groups by date has groups of
 * three, two and one to work on. `collection` cycles through 0, 1 and 2, and the ids run from
 * '100000001' to '100000009'.
 */
export const getScheduledPayments: MaturityPage = {
  scheduledPayments: [
    { day: 25, description: 'Prestação do automóvel', amount: -296.53 },
    { day: 25, description: 'Seguro de saúde', amount: -41.2 },
    { day: 25, description: 'Ginásio', amount: -29.9 },
    { day: 26, description: 'Água', amount: -32.5 },
    { day: 26, description: 'Eletricidade', amount: -58.14 },
    { day: 27, description: 'Prestação da casa', amount: -474.15 },
    { day: 28, description: 'Televisão', amount: -25 },
    { day: 28, description: 'Telemóvel', amount: -10 },
    { day: 29, description: 'Condomínio', amount: -45 },
  ].map(({ day, ...maturity }, index) => {
    // The day is inserted without padding, so it needs two digits to give a valid ISO date.
    const date = `2018-11-${day}T10:49:18.721Z`
    return {
      ...maturity,
      id: `10000000${index + 1}`,
      accountOrBillingNumber: '3995184830003',
      referenceItem: `REF${index + 1}`,
      date,
      expirationDate: date,
      collection: index % 3,
      currency: 'EUR',
    }
  }),
}
