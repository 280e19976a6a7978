import type { CustomerAccount } from '@/api/records/accounts'

export const normalizeAccounts = (accounts: CustomerAccount[]) => ({
  entities: { accounts: Object.fromEntries(accounts.map(account => [account.number, account])) },
  result: accounts.map(account => account.number),
})
