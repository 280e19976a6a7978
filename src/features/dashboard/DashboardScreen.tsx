/*
 * Draws the dashboard: a gradient with the header and a greeting, and below it a scrolling panel
 * of shortcuts. The greeting's name, the shortcuts and the mark of a failed load are read from the
 * store, so the screen starts no request of its own. Control leaves it through the header, by the
 * drawer or the logout alert, or through a press on a shortcut. The header keeps its own state for
 * the alert, so opening it doesn't render the panel again.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import { LogoutAlert } from '@/features/auth/LogoutAlert'
import { getDashboardEntries } from '@/features/menu/selectors'
import { AccessFailure } from '@/features/session/AccessFailure'
import HexagonPattern from '@/icons/HexagonPattern'
import LogoWordmark from '@/icons/LogoWordmark'
import { openDrawer } from '@/navigation/actions'
import { useNavigation } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import { getSessionProfile } from '@/reducers/profiles/selectors'
import { useTheme } from '@/theme/Provider'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import LinearGradient from '@/ui/base/LinearGradient'
import Text from '@/ui/base/Text'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'
import { WidgetsPanel } from './WidgetsPanel'

export default function DashboardScreen() {
  const intl = useIntl()
  const theme = useTheme()
  // Without a profile or a name in it, the greeting is formatted with an empty name, not with
  // undefined.
  const name = useAppSelector(state => getSessionProfile(state)?.name ?? '')
  const entries = useAppSelector(getDashboardEntries)
  // While this is set, AccessFailure takes the place of the whole grid, even if entries are still
  // in the store.
  const loadFailed = useAppSelector(state => state.menu.loadFailed)

  return (
    <View testID="dashboard" style={styles.fill}>
      <LinearGradient backgroundComponent={<HexagonPattern type="header" />}>
        <DashboardHeader />
        <View style={styles.greeting}>
          <Text role="heading" type="title" color="white" align="center" numberOfLines={2}>
            {intl.formatMessage({ id: 'app.hello' }, { name })}
          </Text>
          <Text type="footnote" color="white" align="center" numberOfLines={0}>
            {intl.formatMessage({ id: 'dashboard.accountsSoon' })}
          </Text>
        </View>
      </LinearGradient>
      <ScrollView
        alwaysBounceVertical={false}
        style={[styles.panel, { backgroundColor: theme.color('white') }]}
        contentContainerStyle={styles.panelContent}
      >
        {loadFailed ? <AccessFailure testID="dashboardRetry" /> : <WidgetsPanel entries={entries} />}
      </ScrollView>
    </View>
  )
}

function DashboardHeader() {
  const intl = useIntl()
  const { dispatch } = useNavigation()
  // The logout button just sets this flag. The alert stays mounted beside the header and is shown
  // or hidden by it, so a press on the button doesn't end the session by itself.
  const [asksToLogOut, setAsksToLogOut] = useState(false)

  return (
    <>
      <Header
        headerLeft={
          <IconButton
            testID="openMenu"
            name="more"
            color="white"
            noGutter
            aria-label={intl.formatMessage({ id: 'menu.open' })}
            onPress={() => dispatch(openDrawer())}
          />
        }
        headerRight={
          <IconButton
            testID="dashboardLogout"
            name="logout"
            color="white"
            noGutter
            aria-label={intl.formatMessage({ id: 'app.logout' })}
            onPress={() => setAsksToLogOut(true)}
          />
        }
      >
        <LogoWordmark width={scale.horizontal(140)} height={scale.vertical(40)} />
      </Header>
      <LogoutAlert isVisible={asksToLogOut} onClose={() => setAsksToLogOut(false)} />
    </>
  )
}

/**
 * The panel's two upper corners share this radius, taken from the same spacing by which the panel
 * overlaps the gradient.
 */
const corner = scale.vertical(spacings.xl)

/**
 * The panel is pulled up over the gradient by one xl, so that its rounded corners show the
 * gradient behind them and not the bare screen. The greeting therefore has two xl of padding below
 * it: one is covered by the panel, the other stays visible as a gap. Change the two together, or
 * the panel may run into the text.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  greeting: {
    gap: spacings.xs,
    paddingTop: spacings.sm,
    paddingHorizontal: spacings.lg,
    paddingBottom: spacings.xl + spacings.xl,
  },
  panel: { flex: 1, marginTop: -spacings.xl, borderTopLeftRadius: corner, borderTopRightRadius: corner },
  panelContent: { flexGrow: 1, padding: spacings.sm },
})
