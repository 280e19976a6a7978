import { type ComponentProps, memo } from 'react'
import { shallowEqual } from 'react-redux'
import type { AccountType } from '@/api/records/accounts'
import { useAppSelector } from '@/reducers/hooks'
import { getAccount } from '../selectors'
import AccountHeader from './AccountHeader'
import { useAccountSelection } from './useAccountSelection'

type Props = Omit<ComponentProps<typeof AccountHeader>, 'account'> & { accountType: AccountType }

/** The header of the account whose slide the carousel shows; nothing while there is none. */
export function DAccountHeaderContainer({ accountType, ...header }: Props) {
  const { selectedAccount = '' } = useAccountSelection(accountType)
  const account = useAppSelector(state => {
    const selected = getAccount(state, selectedAccount)
    return selected && { name: selected.name, currency: selected.currency }
  }, shallowEqual)
  return account ? <AccountHeader {...header} account={account} /> : null
}

export default memo(DAccountHeaderContainer)
