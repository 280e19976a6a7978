import { useEffect, useEffectEvent } from 'react'
import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import { inBackground } from '@/api/requestAction'
import { GreetingCard } from '@/features/access/profiles/GreetingCard'
import { welcomeProfile } from '@/features/access/profiles/welcomeProfile'
import { getQuickBalances } from '@/features/accounts/selectors'
import LogoMark from '@/icons/LogoMark'
import { useNavigation } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useIsConnected } from '@/platform/useIsConnected'
import { useReturns } from '@/platform/useReturns'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getShownProfile } from '@/reducers/profiles/selectors'
import type { Profile } from '@/reducers/profiles/types'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon from '@/ui/base/Icon'
import Button from '@/ui/buttons/Button'
import IconButton from '@/ui/buttons/IconButton'
import ErrorBoundary from '@/ui/screen/ErrorBoundary'
import Header from '@/ui/screen/Header'
import { lazy } from '@/utils/lazy'
import { Advertising } from './Advertising'
import { PublicLinks } from './PublicLinks'

const QuickBalances = lazy(() => import('@/features/accounts/QuickBalances'), { Failed: () => null })

const logoSize = { width: scale.horizontal(Icon.DIMENSIONS.lg), height: scale.vertical(Icon.DIMENSIONS.lg) }

/** Greets the saved user, and leads to the login or to another user. */
export function DWelcomeScene() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const profile = useAppSelector(getShownProfile)
  usePreload('AuthPin', 'AuthUserPwd', 'Private')

  return (
    <>
      <Header
        headerLeft={<LogoMark {...logoSize} />}
        headerRight={
          <IconButton
            testID="showProfiles"
            aria-label={intl.formatMessage({ id: 'profileSelection.title' })}
            name="more"
            noGutter
            noBackground
            onPress={() => navigate('ProfileSelection')}
          />
        }
      />
      {profile && (
        <ErrorBoundary key={profile.userId} fallback={<WayIn profile={profile} />}>
          <WelcomeBody profile={profile} />
        </ErrorBoundary>
      )}
    </>
  )
}

const SECOND_TRY = 2000

/** Loads the greeting and the balances, and again whenever the customer comes back: they may be yesterday's by then. */
function useWelcome(userId: string, isDue: boolean) {
  const dispatch = useAppDispatch()
  useEffect(() => {
    if (isDue) dispatch(welcomeProfile(userId))
  }, [dispatch, isDue, userId])

  const returns = useReturns()
  const isConnected = useIsConnected()
  // Without a loader: the customer may be typing a PIN above this scene.
  const refresh = useEffectEvent(() => (isDue ? dispatch(welcomeProfile(userId, inBackground)) : Promise.resolve()))
  useEffect(() => {
    if (returns === 0 || !isConnected) return
    let hasFailed = false
    refresh().catch(() => {
      hasFailed = true
    })
    // Android may let the application into the network only a moment after its return.
    const secondTry = setTimeout(() => hasFailed && refresh(), SECOND_TRY)
    return () => clearTimeout(secondTry)
  }, [returns, isConnected])
}

export function DWelcomeBody({ profile, style }: Themed<{ profile: Profile }, typeof bodyStyles>) {
  const { navigate } = useNavigation()
  const { userId, settings } = profile
  const accounts = useAppSelector(state => getQuickBalances(state, userId))
  const showsBalances = accounts.length > 0 && !settings.auth.disabled.balance
  // During the setup and the change of an expired credential this scene lies under a session, with nobody to greet.
  const hasSession = useAppSelector(state => Boolean(state.session.user))
  const isDue = settings.auth.setup.completed && !hasSession
  useWelcome(userId, isDue)

  return (
    <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={[style.body, style.parent]}>
      <GreetingCard
        orientation="row"
        profile={profile}
        onPress={() => navigate('Auth', { profile })}
        style={style.card}
      />
      <View style={style.balances}>{showsBalances && <QuickBalances key={userId} accounts={accounts} />}</View>
      <WayIn profile={profile} />
      <Advertising isAllowed={isDue && settings.showAds} />
    </ScrollView>
  )
}

DWelcomeBody.displayName = 'Welcome.Body'

const bodyStyles = () =>
  StyleSheet.create({
    body: { flexGrow: 1 },
    card: { marginHorizontal: spacings.md },
    balances: { flexGrow: 1, justifyContent: 'center', paddingVertical: spacings.sm },
  })

const WelcomeBody = inject(DWelcomeBody, bodyStyles)

/** Stands alone where the rest can't be drawn. */
function WayIn({ profile }: { profile: Profile }) {
  const intl = useIntl()
  const { navigate } = useNavigation()
  return (
    <View style={styles.wayIn}>
      <Button testID="login" onPress={() => navigate('Auth', { profile })} style={styles.login}>
        {intl.formatMessage({ id: 'app.login' })}
      </Button>
      <PublicLinks selectedDatabase={profile.database?.id} />
    </View>
  )
}

const styles = StyleSheet.create({
  wayIn: { marginTop: 'auto' },
  login: { marginHorizontal: spacings.md, marginBottom: spacings.xs },
})
