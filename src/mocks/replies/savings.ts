/*
 * Gives a customer's savings goals, their total, the details of one goal and the conditions
 * document. Goals with a recurring transfer share `monthly`, which the details also use.
 */
import type { ConditionsDocument } from '@/api/records/reports'
import type { GoalSavingDetails, SavingsInformation, SavingsPage, SavingsTotal } from '@/api/records/savings'
import { pdf } from './files'

/**
 * `as const` keeps 'active' and 'monthly' as literal types when this is spread; otherwise they
 * would widen to string.
 */
const monthly = { state: 'active', recurringValue: 100, recurringFrequency: 'monthly' } as const

/**
 * The current amounts add up to `getTotalSavings`: 800 + 200 + 1500 + 500 = 3000. The first goal
 * has no recurring transfer or end date, and the last has reached its total.
 */
export const getSavingsList = {
  savings: [
    { id: 1, name: 'Imprevistos', currentAmount: 800, total: 2000, state: 'active', transferState: 'none' },
    {
      id: 2,
      name: 'Férias',
      currentAmount: 200,
      total: 1000,
      transferState: 'scheduled',
      ...monthly,
      endDate: '01-07-2019',
    },
    {
      id: 3,
      name: 'Automóvel',
      currentAmount: 1500,
      total: 5000,
      transferState: 'scheduled',
      ...monthly,
      endDate: '01-10-2021',
    },
    {
      id: 4,
      name: 'Bicicleta',
      currentAmount: 500,
      total: 500,
      transferState: 'finished',
      ...monthly,
      endDate: '01-10-2018',
    },
  ],
} as const satisfies SavingsPage

export const getSavingsInfo: SavingsInformation = { setupCompleted: false, minAmount: 5 }

export const getTotalSavings: SavingsTotal = { amount: 3000, currency: 'EUR' }

/**
 * Returns the same goal for whatever id it is given, with that id put in; the figures are those of
 * goal 2 in the list. Dates are year first here, so the list's '01-07-2019' becomes '2019-07-01'.
 */
export const getSavingsDetails = (id: number): GoalSavingDetails => ({
  id,
  name: 'Férias',
  currentAmount: 200,
  total: 1000,
  transferState: 'scheduled',
  ...monthly,
  endDate: '2019-07-01',
  objectiveDate: '2019-07-01',
  nextScheduledDate: '2018-12-01',
  nextRecurringValue: 100,
})

export const getSavingsConditions: ConditionsDocument = { file: pdf }
