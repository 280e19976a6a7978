import { useIntl } from 'react-intl'
import { object } from 'yup'
import AccountPicker from '@/features/accounts/AccountPicker'
import { getAccounts } from '@/features/accounts/actions'
import { getAccountsOfType, getSelectedAccountId } from '@/features/accounts/selectors'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import InputAmountField from '@/ui/form/InputAmountField'
import Step from '@/ui/form/Step'
import { useChoice } from '@/ui/lists/useChoice'
import Preloader from '@/ui/screen/Preloader'
import { useLoadOnce } from '@/ui/screen/useLoad'
import { depositRule } from './offer'
import { STEPS } from './steps'

export default function DRequestSavingsStepZero() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const { component, productId } = useParams<'RequestSavingStepZero'>()
  const load = useLoadOnce(() => dispatch(getAccounts('current')))
  const accounts = useAppSelector(state => getAccountsOfType(state, 'current'))
  const selected = useAppSelector(state => getSelectedAccountId(state, 'current'))
  const numbers = accounts.map(({ number }) => number)
  const [chosen, choose] = useChoice(numbers, selected)
  const account = accounts.find(({ number }) => number === chosen)
  usePreload('RequestSavingStepOne')

  return (
    <Preloader load={load}>
      <Step
        title={component.name}
        step={1}
        maxSteps={STEPS}
        initialValues={{ amount: '' }}
        validationSchema={object({ amount: depositRule(component, intl) })}
        disableSubmit={!account}
        onSubmit={({ amount }) =>
          account && navigate('RequestSavingStepOne', { amount, account, component, productId })
        }
      >
        <AccountPicker
          title={intl.formatMessage({ id: 'requestSavings.form.originAccount' })}
          accounts={accounts}
          account={account}
          onChange={({ number }) => choose(number)}
        />
        <InputAmountField
          name="amount"
          submitOnDone
          caption={intl.formatMessage({ id: 'requestSavings.form.amountInput' })}
          currency={account?.currency}
        />
      </Step>
    </Preloader>
  )
}
