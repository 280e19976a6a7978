import { useState } from 'react'
import { useIntl } from 'react-intl'
import { number, object } from 'yup'
import { isBankRefusal } from '@/api/apiError'
import type { PaymentValue } from '@/api/records/payments'
import { useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import Fields from '@/ui/form/Fields'
import InputAmountField from '@/ui/form/InputAmountField'
import LabelledPicker from '@/ui/form/LabelledPicker'
import Step from '@/ui/form/Step'
import Preloader from '@/ui/screen/Preloader'
import { useLoadOnce } from '@/ui/screen/useLoad'
import { validationMessages } from '@/utils/validationMessages'
import { type AmountValues, amountOf, boundsOf, describeRule, startingValues } from './amountRules'
import { amountRulesRequest, entityPayment } from './entityPayment'
import PaymentForm from './PaymentForm'

/**
 * Asks for the amount once its rules are known. Where the bank refuses to name any, it judges the amount that was typed;
 * rules that could not be loaded for any other reason are not "no rules".
 */
export default function DPaymentStepOne() {
  const dispatch = useAppDispatch()
  const request = amountRulesRequest(useParams<'ServicePaymentsStepOne'>())
  // From the reply itself: the store has no place for those of an unlisted entity, and drops the others with each list.
  const [entityValues, setEntityValues] = useState<PaymentValue[]>()
  function typeFreely(failure: unknown) {
    if (!isBankRefusal(failure)) throw failure
    setEntityValues([])
  }
  const load = useLoadOnce(
    () => request && dispatch(request).then(({ value }) => setEntityValues(value.values), typeFreely),
  )

  if (!request) return <AmountStep entityValues={[]} />
  return <Preloader load={load}>{entityValues && <AmountStep entityValues={entityValues} />}</Preloader>
}
DPaymentStepOne.displayName = 'Payment.StepOne'

function AmountStep({ entityValues }: { entityValues: PaymentValue[] }) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const payment = useParams<'ServicePaymentsStepOne'>()
  const { type, account, entity } = payment
  const messages = validationMessages(intl)

  function schema({ pickedVal }: AmountValues) {
    const { min, max } = boundsOf(pickedVal)
    const amount = number().typeError(messages.number()).min(min, messages.range()).max(max, messages.range())
    return object({ amount: amount.required(messages.required()) })
  }

  return (
    <Step
      title={intl.formatMessage({ id: `payments.${type}` })}
      step={1}
      maxSteps={2}
      initialValues={startingValues(entityValues, payment.amount)}
      basedOn={entityValues}
      validationSchema={schema}
      onSubmit={({ amount }) => dispatch(entityPayment(payment, amount))}
    >
      {({ values: { pickedVal }, setValues }) => (
        <>
          <PaymentForm debitAccount={account} entity={entity} />
          {pickedVal && (
            <Fields>
              <LabelledPicker
                testID="amount"
                label={intl.formatMessage({ id: 'payments.amount' })}
                data={entityValues.map(rule => ({ label: describeRule(rule, intl), value: rule }))}
                value={pickedVal}
                onValueChange={rule => setValues({ pickedVal: rule, amount: amountOf(rule) })}
              />
            </Fields>
          )}
          <InputAmountField
            name="amount"
            editable={pickedVal?.type !== 'FIXED'}
            caption={intl.formatMessage({ id: 'payment.input' })}
            currency={account.currency}
          />
        </>
      )}
    </Step>
  )
}
