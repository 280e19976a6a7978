import type { AccountsReply, AccountType, CustomerAccount } from '@/api/records/accounts'
import { accountTypes } from './types'

export const normalizeAccounts = (accounts: CustomerAccount[]) => ({
  entities: { accounts: Object.fromEntries(accounts.map(account => [account.number, account])) },
  result: [...new Set(accounts.map(account => account.number))],
})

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
