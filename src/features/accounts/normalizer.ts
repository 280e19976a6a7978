import type { AccountsReply, AccountType, CustomerAccount } from '@/api/records/accounts'
import { normalize } from '@/utils/normalize'
import { accountTypes } from './types'

export function normalizeAccounts(accounts: CustomerAccount[] | undefined) {
  const { entities, result } = normalize(accounts, 'number')
  return { entities: { accounts: entities }, result }
}

export type AccountLists = Partial<Record<AccountType, ReturnType<typeof normalizeAccounts>>>

/** A type that the reply lacks is lacking here too. */
export function normalizeAccountLists(reply: AccountsReply) {
  const lists: AccountLists = {}
  for (const type of accountTypes) {
    const accounts = reply[type]
    if (accounts) lists[type] = normalizeAccounts(accounts)
  }
  return lists
}
