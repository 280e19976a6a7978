import { useEffect } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { AccessFailure } from '@/features/access/session/AccessFailure'
import { useMayOpen } from '@/features/access/session/rights'
import AccountHeaderContainer from '@/features/accounts/carousel/AccountHeaderContainer'
import AccountList from '@/features/accounts/carousel/AccountList'
import AccountListItemContainer from '@/features/accounts/carousel/AccountListItemContainer'
import { useAccountSelection } from '@/features/accounts/carousel/useAccountSelection'
import { getAccountsIds, getSelectedAccountId } from '@/features/accounts/selectors'
import { useAccountTypeLoad } from '@/features/accounts/useAccountTypeLoad'
import { isMenuId } from '@/features/frame/menu/isMenuId'
import { routesOf } from '@/features/frame/menu/routesOf'
import { getDashboardEntries } from '@/features/frame/menu/selectors'
import HexagonPattern from '@/icons/HexagonPattern'
import LogoWordmark from '@/icons/LogoWordmark'
import { useNavigation } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppSelector } from '@/reducers/hooks'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import { TitleMark } from '@/ui/base/Title'
import ListFailure from '@/ui/lists/ListFailure'
import EmptyState from '@/ui/screen/EmptyState'
import { useOnEmptyState } from '@/ui/screen/Scene'
import type { Load } from '@/ui/screen/useLoad'
import { menuRoutes } from '@/utils/constants'
import DashboardWrapper from './DashboardWrapper'
import WidgetsPanel from './WidgetsPanel'

/**
 * Has no cover: the shortcuts don't wait for the accounts, and stay when those fail or are refused. Only a customer of whom
 * the bank says that they have none reads that in place of the whole. A selection tells that there has been one.
 */
export function DDashboardContainer() {
  const title = useIntl().formatMessage({ id: 'app.home' })
  usePreload('OrderAccountsMovements', 'ScheduledPayment')
  const load = useAccountTypeLoad('current')
  const isWithout = useAppSelector(
    state => getAccountsIds(state, 'current').length === 0 && !getSelectedAccountId(state, 'current'),
  )
  if (load.hasLoaded && isWithout) return <WithoutAccounts />

  return (
    <View testID="dashboard" style={styles.fill}>
      <DashboardWrapper
        roundedBorders
        backgroundComponent={<HexagonPattern />}
        logo={
          <TitleMark title={title}>
            <LogoWordmark width={scale.horizontal(140)} height={scale.vertical(40)} />
          </TitleMark>
        }
        accounts={
          <View style={styles.accounts}>
            <Accounts load={load} />
          </View>
        }
        widgets={<Widgets />}
      />
    </View>
  )
}

function WithoutAccounts() {
  const onEmptyState = useOnEmptyState()
  useEffect(onEmptyState, [onEmptyState])
  return <EmptyState titleId="dashboard.title" messageId="empty.dashboard" />
}

function Accounts({ load }: { load: Load }) {
  const label = useIntl().formatMessage({ id: 'accounts.availableBalance' })
  const selection = useAccountSelection('current')
  // Before the rights have come, a refusal may only mean that the customer has none to list accounts.
  const hasRights = useMayOpen(menuRoutes['current-accounts']) !== undefined

  if (load.status === 'failed') {
    return (
      hasRights && (
        <Card style={styles.failure}>
          <ListFailure load={load} />
        </Card>
      )
    )
  }
  if (load.status === 'waiting' && selection.accountIds.length === 0) return null
  return (
    <>
      <AccountHeaderContainer accountType="current" disableHeader hasLeft={false} style={styles.header} />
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
  // The height of a name with its balance and the dots, so that the shortcuts don't move as the accounts arrive.
  accounts: { justifyContent: 'center', minHeight: scale.vertical(176) },
  // Under the logo, the header neither floats nor keeps clear of the status bar.
  header: { position: 'relative', paddingTop: 0 },
  carousel: { marginTop: 0 },
  failure: { marginHorizontal: spacings.md },
})

export default DDashboardContainer
