/*
 * Shows three facts of the selected current account, with sharing switched on. Before the details
 * have come the values are undefined, and the rows are drawn all the same.
 */
import { useAppSelector } from '@/reducers/hooks'
import { getSelectedAccount } from '../selectors'
import AccountDetailsContainer from './AccountDetailsContainer'

export default function DOrderAccountDetailsInfo() {
  const account = useAppSelector(state => getSelectedAccount(state, 'current'))
  if (!account) return null
  return (
    <AccountDetailsContainer
      type="current"
      account={account}
      hasShare
      detailsInfo={[
        { labelId: 'accounts.info.bin', value: account.details?.bin },
        { labelId: 'accounts.info.iban', value: account.details?.iban },
        { labelId: 'accounts.info.bicswift', value: account.details?.bicSwift },
      ]}
    />
  )
}
