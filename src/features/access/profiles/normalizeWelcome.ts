import type { WelcomeReply } from '@/api/records/users'
import { normalizeAccounts } from '@/features/accounts/normalizer'
import { wellTyped } from './wellTyped'

export function normalizeWelcome({ accounts, ...greeting }: WelcomeReply) {
  const { entities, result } = normalizeAccounts(accounts)
  return { entities, result: { ...wellTyped(greeting), accounts: result } }
}

export type Welcome = ReturnType<typeof normalizeWelcome>
