import { useIntl } from 'react-intl'
import AccountPicker from '@/features/accounts/AccountPicker'
import { getAccounts } from '@/features/accounts/actions'
import { useAccountChoice } from '@/features/accounts/useAccountChoice'
import { useNavigation } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import AccountBanner from '@/ui/form/AccountBanner'
import Step from '@/ui/form/Step'
import Preloader from '@/ui/screen/Preloader'
import { useLoadOnce } from '@/ui/screen/useLoad'
import { FIRST_GOAL_STEPS } from '../create/steps'
import Hint from '../Hint'
import { getCurrentAccountsIn } from '../selectors'

export default function DSavingsSetupStepOneContainer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  usePreload('SavingsSetupStepTwo')

  const load = useLoadOnce(() => dispatch(getAccounts('current')))
  const choice = useAccountChoice(useAppSelector(state => getCurrentAccountsIn(state)))
  const { accounts, account } = choice

  return (
    <Preloader load={load}>
      <Step
        title={intl.formatMessage({ id: 'savings.title' })}
        step={1}
        maxSteps={FIRST_GOAL_STEPS}
        initialValues={{}}
        submitTestID="continue"
        disableSubmit={!account}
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
