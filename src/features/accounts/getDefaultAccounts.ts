type Listed = { number: string; isDefault?: boolean }

/** The number of the customer's default account, else of the first. */
export const getDefaultAccounts = (accounts: (Listed | undefined)[]) =>
  (accounts.find(account => account?.isDefault) ?? accounts[0])?.number
