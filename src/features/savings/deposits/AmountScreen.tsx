import { useIntl } from 'react-intl'
import { object } from 'yup'
import { useAccountsLoad } from '@/features/accounts/useAccountsLoad'
import { useDebitAccount } from '@/features/accounts/useDebitAccount'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import InputAmountField from '@/ui/form/InputAmountField'
import Step from '@/ui/form/Step'
import Preloader from '@/ui/screen/Preloader'
import { depositRule } from './offer'
import { STEPS } from './steps'

export default function DRequestSavingsStepZero() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const { component, productId } = useParams<'RequestSavingStepZero'>()
  const { account, picker } = useDebitAccount(intl.formatMessage({ id: 'requestSavings.form.originAccount' }))
  const accountsLoad = useAccountsLoad(account)
  usePreload('RequestSavingStepOne')

  return (
    <Preloader {...accountsLoad}>
      <Step
        title={component.name}
        step={1}
        maxSteps={STEPS}
        initialValues={{ amount: '' }}
        validationSchema={object({ amount: depositRule(component, intl) })}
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
