import { useState } from 'react'
import { useIntl } from 'react-intl'
import { alerts } from '@/platform/alerts'
import { useAppDispatch } from '@/reducers/hooks'
import { skipSetupBalance } from '@/reducers/profiles/actions'
import { changeShowPreLoginBalance } from './actions'
import { SetupStep } from './SetupStep'
import { StepOffer } from './StepOffer'
import { useSetupStep } from './useSetupStep'

export default function DQuickBalance() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { userId, goOn } = useSetupStep()
  // A refusal also raises an alert, but a bank that is out of reach raises none.
  const [hasFailed, setFailed] = useState(false)

  const announce = () =>
    alerts.show({
      title: intl.formatMessage({ id: 'setup.balance.modal.title' }),
      message: intl.formatMessage({ id: 'setup.balance.modal.subtitle' }),
      buttons: [{ text: intl.formatMessage({ id: 'setup.balance.modal.accept' }), onPress: () => goOn() }],
    })

  function activate() {
    setFailed(false)
    dispatch(changeShowPreLoginBalance(userId, true)).then(announce, () => setFailed(true))
  }

  return (
    <SetupStep testID="quickBalanceSetup" onNext={() => goOn(skipSetupBalance(userId))}>
      <StepOffer
        title={intl.formatMessage({ id: 'setup.balance.title' })}
        message={intl.formatMessage({ id: 'setup.balance.subtitle' })}
        icon="current-accounts"
        errorMessage={hasFailed ? intl.formatMessage({ id: 'setup.balance.notActivated' }) : undefined}
        testID="activateQuickBalances"
        onActivate={activate}
      />
    </SetupStep>
  )
}
