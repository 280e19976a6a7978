import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { AccessFailure } from '@/features/access/session/AccessFailure'
import { getAccounts } from '@/features/accounts/actions'
import AccountHeaderContainer from '@/features/accounts/carousel/AccountHeaderContainer'
import AccountList from '@/features/accounts/carousel/AccountList'
import AccountListItemContainer from '@/features/accounts/carousel/AccountListItemContainer'
import { useAccountSelection } from '@/features/accounts/carousel/useAccountSelection'
import { isMenuId } from '@/features/frame/menu/isMenuId'
import { routesOf } from '@/features/frame/menu/routesOf'
import { getDashboardEntries } from '@/features/frame/menu/selectors'
import HexagonPattern from '@/icons/HexagonPattern'
import LogoWordmark from '@/icons/LogoWordmark'
import { useNavigation } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import ListFailure from '@/ui/lists/ListFailure'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import { useLoad } from '@/ui/screen/useLoad'
import { menuRoutes } from '@/utils/constants'
import DashboardWrapper from './DashboardWrapper'
import WidgetsPanel from './WidgetsPanel'

export function DDashboardContainer() {
  const dispatch = useAppDispatch()
  const selection = useAccountSelection('current')
  const load = useLoad(() => dispatch(getAccounts('current')))
  usePreload('OrderAccountsMovements', 'ScheduledPayment')

  // Once the shortcuts are on show, a reload that fails or brings no account doesn't take them away.
  const hasAccounts = selection.accountIds.length > 0
  const [wasShown, setShown] = useState(false)
  if (!wasShown && load.hasLoaded && hasAccounts) setShown(true)

  return (
    <View testID="dashboard" style={styles.fill}>
      <Preloader
        isRoot
        load={load}
        empty={!wasShown && <EmptyState titleId="dashboard.title" messageId="empty.dashboard" />}
      >
        <DashboardWrapper
          roundedBorders
          backgroundComponent={<HexagonPattern />}
          logo={<LogoWordmark width={scale.horizontal(140)} height={scale.vertical(40)} />}
          accounts={
            hasAccounts || load.status === 'loaded' ? (
              <Accounts {...selection} />
            ) : (
              <Card style={styles.failure}>
                {load.status === 'failed' && <ListFailure messageId="load.failure.title" onRetry={load.reload} />}
              </Card>
            )
          }
          widgets={<Widgets />}
        />
      </Preloader>
    </View>
  )
}

function Accounts(selection: ReturnType<typeof useAccountSelection>) {
  const label = useIntl().formatMessage({ id: 'accounts.availableBalance' })
  return (
    <>
      {/* The store keeps an account selected after it has been closed. */}
      {selection.selectedAccount && (
        <AccountHeaderContainer accountType="current" disableHeader hasLeft={false} style={styles.header} />
      )}
      <AccountList
        {...selection}
        renderItem={accountId => <AccountListItemContainer accountId={accountId} label={label} />}
        style={styles.carousel}
      />
    </>
  )
}

function Widgets() {
  const { navigate } = useNavigation()
  const entries = useAppSelector(getDashboardEntries)
  const loadFailed = useAppSelector(state => state.menu.loadFailed)
  usePreload(...routesOf(entries))
  if (loadFailed) return <AccessFailure testID="dashboardRetry" />

  const widgets = entries.map(({ id, title, state }) => ({
    id,
    name: title,
    state,
    onPress: () => isMenuId(id) && navigate(menuRoutes[id]),
  }))
  return <WidgetsPanel borderless widgets={widgets} />
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Under the logo, the header neither floats nor keeps clear of the status bar.
  header: { position: 'relative', paddingTop: 0 },
  carousel: { marginTop: 0 },
  failure: { marginHorizontal: spacings.md },
})

export default DDashboardContainer
