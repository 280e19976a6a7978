import { type ReactNode, useEffect, useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { LogoutAlert } from '@/features/auth/LogoutAlert'
import { navigate } from '@/navigation/actions'
import { backButton } from '@/platform/backButton'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import ScrollView from '@/ui/form/ScrollView'
import Header from '@/ui/Header'
import Text from '@/ui/Text'

/** The page of one step, under a header whose only action leads on. */
export function SetupStep({ onNext, testID, children }: { onNext: () => void; testID: string; children: ReactNode }) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const hasToken = useAppSelector(state => Boolean(state.session.token))
  const [asksToLogOut, setAsksToLogOut] = useState(false)

  // Without a token the private area shows nothing but that the session has ended, and logs out.
  useEffect(() => {
    if (!hasToken) dispatch(navigate('Private'))
  }, [hasToken, dispatch])

  // In a setup the back button leaves the application. A page would leave its session open at the bank.
  useEffect(() => {
    if (!backButton.leavingLosesSession) return
    return backButton.subscribe(() => {
      setAsksToLogOut(true)
      return true
    })
  }, [])

  return (
    <View testID={testID} style={styles.page}>
      <Header
        headerLeft={<Text type="headline">{intl.formatMessage({ id: 'setup.configurations' })}</Text>}
        headerRight={
          <Header.Action arrow testID="next" title={intl.formatMessage({ id: 'app.next' })} onPress={onNext} />
        }
      />
      <ScrollView>{children}</ScrollView>
      <LogoutAlert isVisible={asksToLogOut} onClose={() => setAsksToLogOut(false)} />
    </View>
  )
}

export function StepHeading({ title, message }: { title: string; message: string }) {
  return (
    <View style={styles.heading}>
      <Text role="heading" type="largetitle" align="center" numberOfLines={0}>
        {title}
      </Text>
      <Text type="callout" color="dark-light-solid" align="center" numberOfLines={0}>
        {message}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  heading: { rowGap: spacings.xs, padding: spacings.md },
})
