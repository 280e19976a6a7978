/*
 * Offers to show the balance before login, as one step of the setup. Activating dispatches the
 * change for the step's user. If it succeeds, an alert confirms it, and the alert's button leads
 * on. If it fails, the page stays and shows a message, so the user can try again or take the
 * header's action, which leads on with the skip action instead.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { alerts } from '@/platform/alerts'
import { useAppDispatch } from '@/reducers/hooks'
import { skipSetupBalance } from '@/reducers/profiles/actions'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/Button'
import FormErrorMessage from '@/ui/form/FormErrorMessage'
import Icon from '@/ui/Icon'
import { changeShowPreLoginBalance } from './actions'
import { SetupStep, StepHeading } from './SetupStep'
import { useSetupStep } from './useSetupStep'

export default function QuickBalanceSetupScreen() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { userId, goOn } = useSetupStep()
  // A refusal also raises an alert, but a bank that is out of reach raises none.
  const [hasFailed, setFailed] = useState(false)

  // The alert's button is what leads on, so the page doesn't change before the confirmation is
  // answered. `goOn` gets no action here, since there is nothing to record as skipped.
  const announce = () =>
    alerts.show({
      title: intl.formatMessage({ id: 'setup.balance.modal.title' }),
      message: intl.formatMessage({ id: 'setup.balance.modal.subtitle' }),
      buttons: [{ text: intl.formatMessage({ id: 'setup.balance.modal.accept' }), onPress: () => goOn() }],
    })

  // Clearing first keeps an old failure from standing over a new attempt. Both handlers go into
  // one `then`, so the second catches a failed dispatch but not an error thrown by `announce`,
  // which would otherwise read as a failed activation.
  function activate() {
    setFailed(false)
    dispatch(changeShowPreLoginBalance(userId, true)).then(announce, () => setFailed(true))
  }

  return (
    <SetupStep testID="quickBalanceSetup" onNext={() => goOn(skipSetupBalance(userId))}>
      <StepHeading
        title={intl.formatMessage({ id: 'setup.balance.title' })}
        message={intl.formatMessage({ id: 'setup.balance.subtitle' })}
      />
      <View style={styles.picture}>
        <Icon name="current-accounts" size="xxl" color="primary" />
      </View>
      <View style={styles.footer}>
        {hasFailed && <FormErrorMessage errorMessage={intl.formatMessage({ id: 'setup.balance.notActivated' })} />}
        <Button type="light" testID="activateQuickBalances" onPress={activate}>
          {intl.formatMessage({ id: 'setup.activate' })}
        </Button>
      </View>
    </SetupStep>
  )
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', paddingVertical: spacings.md },
  footer: { rowGap: spacings.sm, padding: spacings.md },
})
