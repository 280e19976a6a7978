import { isBankRefusal } from '@/api/apiError'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch } from '@/reducers/hooks'
import { getRecentBalanceHistory } from '../actions'
import AccountDetailsPage from './AccountDetailsPage'
import { OrderAccountsDetailsTabs } from './OrderAccountsDetailsTabs'

/** How many days, weeks and months the chart shows. */
const periods = 6

export default function DOrderAccountDetailsRouterContainer() {
  const dispatch = useAppDispatch()
  usePreload('OrderAccountsDetailsInfo')
  /** One that the bank refuses is no chart, and no failure of the page. */
  const loadHistory = (accountNumber: string) =>
    dispatch(getRecentBalanceHistory(accountNumber, periods)).catch(failure => {
      if (!isBankRefusal(failure)) throw failure
    })

  return (
    <AccountDetailsPage accountType="current" loadBeside={loadHistory}>
      <OrderAccountsDetailsTabs />
    </AccountDetailsPage>
  )
}
