import type { ReactNode } from 'react'
import { useAppSelector } from '@/reducers/hooks'
import { getAccount } from './selectors'
import type { Account } from './types'

type Props = { accountId: string; renderSection: (account: Account) => ReactNode }

/** The block under the carousel, drawn from the record of the account on show. */
export function DAccountSubsectionContainer({ accountId, renderSection }: Props) {
  const account = useAppSelector(state => getAccount(state, accountId))
  return account ? renderSection(account) : null
}

export default DAccountSubsectionContainer
