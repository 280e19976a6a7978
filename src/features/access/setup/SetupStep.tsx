import { type ReactNode, useEffect, useState } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { LogoutAlert } from '@/features/access/auth/LogoutAlert'
import { backButton } from '@/platform/backButton'
import Text from '@/ui/base/Text'
import ScrollView from '@/ui/form/ScrollView'
import Header from '@/ui/screen/Header'

type Props = {
  onNext: () => void
  /** Going on waits for something that is still under way. */
  isBusy?: boolean
  testID: string
  children: ReactNode
}

/** The page of one step, under a header whose only action leads on. */
export function SetupStep({ onNext, isBusy, testID, children }: Props) {
  const intl = useIntl()
  const [asksToLogOut, setAsksToLogOut] = useState(false)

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
          <Header.Action
            arrow
            testID="next"
            title={intl.formatMessage({ id: 'app.next' })}
            disabled={isBusy}
            onPress={onNext}
          />
        }
      />
      <ScrollView>{children}</ScrollView>
      <LogoutAlert isVisible={asksToLogOut} onClose={() => setAsksToLogOut(false)} />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
