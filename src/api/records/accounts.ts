export type AccountType = 'current' | 'escrow' | 'term' | 'credit' | 'accounting'

export type CurrentAccount = { number: string; name: string; balance: number; currency: string; isDefault?: boolean }
