import { type ComponentProps, memo } from 'react'
import { shallowEqual } from 'react-redux'
import type { AccountType } from '@/api/records/accounts'
import { useAppSelector } from '@/reducers/hooks'
import { getAccount, getShownAccountId } from '../selectors'
import AccountHeader from './AccountHeader'

type Props = Omit<ComponentProps<typeof AccountHeader>, 'account'> & { accountType: AccountType }

/** The header of the account whose slide the carousel shows; nothing while there is none. */
export function DAccountHeaderContainer({ accountType, ...header }: Props) {
  const account = useAppSelector(state => {
    const shown = getAccount(state, getShownAccountId(state, accountType) ?? '')
    return shown && { name: shown.name, currency: shown.currency }
  }, shallowEqual)
  return account ? <AccountHeader {...header} account={account} /> : null
}

export default memo(DAccountHeaderContainer)
