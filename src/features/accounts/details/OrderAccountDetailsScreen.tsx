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
  return (
    <AccountDetailsPage accountType="current" loadBeside={number => dispatch(getRecentBalanceHistory(number, periods))}>
      <OrderAccountsDetailsTabs />
    </AccountDetailsPage>
  )
}
