/*
 * Answers what regular bills a customer has coming between two dates. Both routes build on the
 * monthly habits of the customer's accounts that carry a group. The filters route offers the
 * client and group values, and the listing route checks its query against those same values before
 * it works out any dates. Nothing is stored, so the payments are computed anew on each request.
 */
import type { MaturityFilters, MaturityPage, PaymentMaturity } from '../../src/api/records/scheduledPayments.ts'
import { habits } from '../books.ts'
import { addDays, DAY, monthlyDays, nextWorkday } from '../calendar.ts'
import { cents } from '../ledger.ts'
import { pageOf } from '../paging.ts'
import { invalidField, requireText } from '../Refusal.ts'
import type { Route, SignedInCall } from '../route.ts'

/** What the accounts pay every month. */
const billsOf = ({ customer }: SignedInCall) =>
  customer.accounts.flatMap(({ number }) =>
    (habits[number] ?? []).flatMap(habit => ('monthly' in habit && habit.group ? { ...habit, number } : [])),
  )

function filters(call: SignedInCall): MaturityFilters {
  const { accounts, username, name } = call.customer
  // The client's number stands in each of their accounts' numbers.
  const id = accounts[0]?.number.slice(0, 9) ?? username
  const groups = [...new Set(billsOf(call).flatMap(({ group }) => group ?? []))]
  return { clients: [{ id, name }], defaultClient: id, groups, defaultGroup: groups[0] ?? '' }
}

function maturities(call: SignedInCall): MaturityPage {
  const { query } = call
  const { defaultClient, groups } = filters(call)
  // A group takes precedence: when one is given, the client is not looked at. Without a group the
  // client must be the default one, so a query with neither is refused.
  if (query.group ? !groups.includes(query.group) : query.client !== defaultClient) {
    throw invalidField(query.group ? 'group' : 'client')
  }
  const [first, last] = [requireText(query, 'startDate', DAY), requireText(query, 'endDate', DAY)]

  // One bill yields one payment for each date from monthlyDays, whose upper bound is the day after
  // endDate. A bill with amount 40 and upTo 60 shows 50, the midpoint, while one without upTo
  // shows its own amount. Bills are expanded one after another, so the sort must come before
  // paging.
  const all = billsOf(call)
    .filter(({ group }) => !query.group || group === query.group)
    .flatMap(({ monthly, amount, upTo = amount, description, number, fee }) =>
      monthlyDays(monthly, first, addDays(last, 1)).map(
        (date): PaymentMaturity => ({
          id: `${date}-${description}`,
          accountOrBillingNumber: number,
          description,
          referenceItem: `${date.slice(5, 7)}/${date.slice(0, 4)}`,
          date,
          amount: cents((amount + upTo) / 2),
          currency: 'EUR',
          ...(fee !== undefined && { collection: fee, expirationDate: nextWorkday(addDays(date, 10)) }),
        }),
      ),
    )
    .sort((a, b) => a.date.localeCompare(b.date))
  const { rows, offset } = pageOf(all, query)
  return { scheduledPayments: rows, offset }
}

export const scheduledPaymentRoutes: Route[] = [
  { method: 'GET', path: 'scheduled-payments/filters', answer: filters },
  { method: 'GET', path: 'scheduled-payments', answer: maturities },
]
