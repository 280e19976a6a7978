import { useDocument } from '@/features/documents/useDocument'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getCreditFinancialPlanReport } from '../actions'
import AccountDetailsContainer from '../details/AccountDetailsContainer'
import AccountDetailsPage from '../details/AccountDetailsPage'
import { getSelectedAccount } from '../selectors'
import { clearCreditFinancialReport } from '../types'

export default function DCreditAccountDetailsContainer() {
  const dispatch = useAppDispatch()
  const open = useDocument()
  const account = useAppSelector(state => getSelectedAccount(state, 'credit'))

  async function openPlan(accountNumber: string) {
    await open(getCreditFinancialPlanReport(accountNumber), { fileName: accountNumber, isDownload: true })
    dispatch(clearCreditFinancialReport(accountNumber))
  }

  return (
    <AccountDetailsPage accountType="credit">
      {account && (
        <AccountDetailsContainer
          type="credit"
          account={account}
          detailsInfo={[
            { labelId: 'accounts.credit.product', value: account.details?.component },
            { labelId: 'accounts.account', value: account.details?.number },
            { labelId: 'accounts.credit.counter', value: account.details?.counter },
          ]}
          onFinancialReport={() => openPlan(account.number)}
        />
      )}
    </AccountDetailsPage>
  )
}
