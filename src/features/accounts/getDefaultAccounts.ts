import type { CustomerAccount } from '@/api/records/accounts'

/** The number of the customer's default account, else of the first. */
export const getDefaultAccounts = (accounts: (CustomerAccount | undefined)[]) =>
  (accounts.find(account => account && 'isDefault' in account && account.isDefault) ?? accounts[0])?.number
