/*
 * Asks for the amount of a television payment. For a due payment it starts with the whole debt and
 * offers a switch for paying part of it; otherwise it starts at zero without a switch. The switch
 * and the amount steer each other: turning it on sets zero, turning it off restores the debt, and
 * typing a different amount turns it on. Only the amount is handed on.
 */
import { useIntl } from 'react-intl'
import { object } from 'yup'
import { spacings } from '@/theme/spacings'
import { amountRule } from '@/ui/form/amountRule'
import Fields from '@/ui/form/Fields'
import InputAmountField from '@/ui/form/InputAmountField'
import StepForm from '@/ui/form/StepForm'
import SwitchField from '@/ui/form/SwitchField'
import { validationMessages } from '@/utils/validationMessages'
import DPaymentDstvFormHeader, { type Subscription } from './DstvFormHeader'

type Props = Subscription & {
  /** Of a due payment, the amount in debt. */
  amount?: number
  /**
   * Typed digits arrive as text, such as `0.01`, whereas the whole debt starts out as a number.
   */
  onSubmit: (amount: number | string) => unknown
}

export default function DPaymentDstvStepTwo({ amount: debt, onSubmit, ...subscription }: Props) {
  const intl = useIntl()
  const isDue = subscription.availableOptions === 'duePayment'
  // A due payment whose debt is unknown starts empty, not at zero.
  const whole = isDue ? (debt ?? '') : 0
  // The debt is the upper limit, itself included: of 120, 120.00 passes and 120.01 is refused. An
  // unknown debt sets no such limit.
  const rule =
    isDue && debt !== undefined
      ? amountRule(intl).max(debt, validationMessages(intl).maxAmount({ values: { max: debt } }))
      : amountRule(intl)

  function captionOf(partial: boolean) {
    const toPay = partial ? 'partialAmountToPay' : 'amountToPay'
    return intl.formatMessage({ id: `payments.dstv.${isDue ? toPay : 'amountToCharge'}` }).trim()
  }

  return (
    <StepForm
      initialValues={{ amount: whole, partial: false }}
      validationSchema={object({ amount: rule })}
      extraScrollHeight={spacings.xl}
      onSubmit={({ amount }) => onSubmit(amount)}
    >
      {({ values: { partial }, setFieldValue }) => (
        <>
          <DPaymentDstvFormHeader {...subscription} />
          {isDue && (
            <Fields>
              <SwitchField
                name="partial"
                leftLabel={intl.formatMessage({ id: 'payments.dstv.partial' }).toUpperCase()}
                onValueChange={isOn => setFieldValue('amount', isOn ? 0 : whole)}
              />
            </Fields>
          )}
          <InputAmountField
            name="amount"
            caption={captionOf(partial)}
            currency={subscription.account.currency}
            submitOnDone
            // The field also reports the whole amount that the switch has just put back.
            onValueChange={text => Number(text) !== Number(whole) && setFieldValue('partial', true)}
          />
        </>
      )}
    </StepForm>
  )
}
DPaymentDstvStepTwo.displayName = 'Payments.Dstv.StepTwo'
