import { type ComponentProps, memo } from 'react'
import { shallowEqual } from 'react-redux'
import type { AccountType } from '@/api/records/accounts'
import { useAppSelector } from '@/reducers/hooks'
import { getSelectedAccount } from '../selectors'
import AccountHeader from './AccountHeader'

type Props = Omit<ComponentProps<typeof AccountHeader>, 'account'> & { accountType: AccountType }

/** The header of the selected account of a type; nothing while there is none. */
export function DAccountHeaderContainer({ accountType, ...header }: Props) {
  const account = useAppSelector(state => {
    const selected = getSelectedAccount(state, accountType)
    return selected && { name: selected.name, currency: selected.currency }
  }, shallowEqual)
  return account ? <AccountHeader {...header} account={account} /> : null
}

export default memo(DAccountHeaderContainer)
