import { useIntl } from 'react-intl'
import { object } from 'yup'
import { getAccounts } from '@/features/accounts/actions'
import { useDebitAccount } from '@/features/accounts/useDebitAccount'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch } from '@/reducers/hooks'
import InputAmountField from '@/ui/form/InputAmountField'
import Step from '@/ui/form/Step'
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
  const { account, picker } = useDebitAccount(intl.formatMessage({ id: 'requestSavings.form.originAccount' }))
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
        {picker}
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
