/*
 * Takes the first goal's setup through step 1, choosing a current account, and passes that whole
 * account on to the terms step. The store's accounts go through getCurrentAccountsIn into
 * useAccountChoice, whose result both feeds the picker and gives useAccountsLoad the account that
 * drives the Preloader.
 */
import { useIntl } from 'react-intl'
import AccountPicker from '@/features/accounts/AccountPicker'
import { useAccountChoice } from '@/features/accounts/useAccountChoice'
import { useAccountsLoad } from '@/features/accounts/useAccountsLoad'
import { useNavigation } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppSelector } from '@/reducers/hooks'
import AccountBanner from '@/ui/form/AccountBanner'
import Step from '@/ui/form/Step'
import Preloader from '@/ui/screen/Preloader'
import { FIRST_GOAL_STEPS } from '../create/steps'
import Hint from '../Hint'
import { getCurrentAccountsIn } from '../selectors'

export default function DSavingsSetupStepOneContainer() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  usePreload('SavingsSetupStepTwo')

  // No currency is given, so the selector falls back to the bank's own, and keeps every current
  // account where that is empty too.
  const choice = useAccountChoice(useAppSelector(state => getCurrentAccountsIn(state)))
  const { accounts, account } = choice
  const accountsLoad = useAccountsLoad(account)

  // The banner needs exactly one account and that one chosen; in any other case, an empty list
  // included, the picker is drawn. Submitting without an account does nothing.
  return (
    <Preloader {...accountsLoad}>
      <Step
        title={intl.formatMessage({ id: 'savings.title' })}
        step={1}
        maxSteps={FIRST_GOAL_STEPS}
        initialValues={{}}
        submitTestID="continue"
        onSubmit={() => account && navigate('SavingsSetupStepTwo', { account })}
      >
        {account && accounts.length === 1 ? (
          <AccountBanner account={account} last />
        ) : (
          <AccountPicker title={intl.formatMessage({ id: 'savings.modal.header.title' })} {...choice} />
        )}
        <Hint id="savings.modal.message" />
      </Step>
    </Preloader>
  )
}
