/*
 * Shows the details of the term account that is selected in the store. The page frame is drawn
 * either way, while the rows with product, number and counter wait until the selected number
 * resolves to a record.
 */
import { useAppSelector } from '@/reducers/hooks'
import AccountDetailsContainer from '../details/AccountDetailsContainer'
import AccountDetailsPage from '../details/AccountDetailsPage'
import { getSelectedAccount } from '../selectors'

export default function DTermDepositAccountDetailsContainer() {
  const account = useAppSelector(state => getSelectedAccount(state, 'term'))
  return (
    <AccountDetailsPage accountType="term">
      {account && (
        <AccountDetailsContainer
          type="term"
          account={account}
          detailsInfo={[
            { labelId: 'accounts.term.product', value: account.details?.component },
            { labelId: 'accounts.account', value: account.details?.number },
            { labelId: 'accounts.term.counter', value: account.details?.counter },
          ]}
        />
      )}
    </AccountDetailsPage>
  )
}
