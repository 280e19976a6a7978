import { createSelector } from '@reduxjs/toolkit'
import type { PaymentMaturity } from '@/api/records/scheduledPayments'
import type { RootState } from '@/reducers/root'
import { dayText, parseDate } from '@/utils/dateUtils'
import { denormalize } from '@/utils/normalize'

const getResult = (state: RootState) => state.scheduledPayments.result

export const getClients = createSelector(
  [(state: RootState) => state.scheduledPayments.entities.clients, (state: RootState) => getResult(state).clients],
  (entities, result) => denormalize({ entities, result }),
)

/** The default group comes first, and only once. */
export const getGroups = createSelector(
  [(state: RootState) => getResult(state).defaultGroup, (state: RootState) => getResult(state).groups],
  (defaultGroup, groups) => [...new Set([defaultGroup, ...groups])].filter(Boolean),
)

/** The local day, in whichever form the bank wrote the date. */
export function dayOf({ date }: PaymentMaturity) {
  const parsed = parseDate(date)
  return parsed && dayText(parsed)
}

/** The days of all the maturities that are held, those of the agenda first. */
export const getMarkedDates = createSelector([getResult], ({ scheduledPayments, searchResults }) => {
  const maturities = [scheduledPayments, ...Object.values(searchResults)].flatMap(denormalize)
  return [...new Set(maturities.flatMap(maturity => dayOf(maturity) ?? []))]
})

export const titleOf = ({ description, referenceItem }: PaymentMaturity) =>
  [description, referenceItem].filter(Boolean).join(' - ')
