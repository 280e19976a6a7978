import type { AccountsReply } from '../../src/api/records/accounts.ts'
import type { Route, SignedInCall } from '../route.ts'

function listAccounts({ customer, query }: SignedInCall): AccountsReply {
  const all = { current: customer.accounts, term: customer.termAccounts, credit: customer.creditAccounts }
  return Object.fromEntries(Object.entries(all).filter(([type]) => type === (query.type ?? type)))
}

export const accountRoutes: Route[] = [{ method: 'GET', path: 'accounts', answer: listAccounts }]
