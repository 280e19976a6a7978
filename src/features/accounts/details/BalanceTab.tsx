/*
 * Gives the balance view the selected current account and the page's share function, and draws
 * nothing while no such account is selected.
 */
import { use } from 'react'
import { useAppSelector } from '@/reducers/hooks'
import { getSelectedAccount } from '../selectors'
import AccountDetailsBalance from './AccountDetailsBalance'
import { ShareDocument } from './AccountDetailsPage'

export default function BalanceTab() {
  const share = use(ShareDocument)
  const account = useAppSelector(state => getSelectedAccount(state, 'current'))
  return account ? <AccountDetailsBalance account={account} onSharePress={share} /> : null
}
