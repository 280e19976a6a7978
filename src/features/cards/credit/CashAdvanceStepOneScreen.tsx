/*
 * Asks for the amount of a credit card cash advance, the first of three steps. An amount that
 * passes the rule travels on with the card as route parameters; no request is sent here, since
 * step two places the order.
 */
import { useIntl } from 'react-intl'
import { object } from 'yup'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import InputAmountField from '@/ui/form/InputAmountField'
import Step from '@/ui/form/Step'
import { anyAmountRule } from '../operations/anyAmountRule'
import CardBanner from '../operations/CardBanner'

/**
 * The field holds text and starts empty, so the amount is converted on submit: '1234567.89'
 * becomes 1234567.89. The currency goes to the input and not on to the next step.
 */
export default function DCardsCashAdvanceStepOne() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const { card, currency } = useParams<'CardsCashAdvanceStepOne'>()
  usePreload('CardsCashAdvanceStepTwo')

  return (
    <Step
      title={intl.formatMessage({ id: 'cards.operations.cash-advance' })}
      step={1}
      maxSteps={3}
      initialValues={{ amount: '' }}
      validationSchema={object({ amount: anyAmountRule(intl) })}
      onSubmit={({ amount }) => navigate('CardsCashAdvanceStepTwo', { card, amount: Number(amount) })}
    >
      <CardBanner card={card} />
      <InputAmountField
        name="amount"
        caption={intl.formatMessage({ id: 'cards.cash-advance.input' })}
        currency={currency}
      />
    </Step>
  )
}
