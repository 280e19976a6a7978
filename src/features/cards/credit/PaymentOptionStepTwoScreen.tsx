/*
 * Takes the amount to pay for the current month and orders it, as step two of three. It is reached
 * from the first step when the recurring choice is off, and the card's account number comes from
 * there as a route parameter.
 */
import { useIntl } from 'react-intl'
import { object } from 'yup'
import { useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import { amountRule } from '@/ui/form/amountRule'
import InputAmountField from '@/ui/form/InputAmountField'
import Step from '@/ui/form/Step'
import CardBanner from '../operations/CardBanner'
import { orderPaymentOption } from './orderPaymentOption'

/**
 * The amount starts at 0, which the rule refuses, so submitting the untouched form shows a message
 * and sends nothing. Typed text is converted before the order: '80.50' is sent as 80.5.
 */
export default function DCardsPaymentOptionStepTwo() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { card, currency, creditAccountCardNumber } = useParams<'CardsPaymentOptionStepTwo'>()

  return (
    <Step
      title={intl.formatMessage({ id: 'cards.operations.payment-option' })}
      step={2}
      maxSteps={3}
      initialValues={{ amount: 0 }}
      validationSchema={object({ amount: amountRule(intl) })}
      onSubmit={({ amount }) =>
        dispatch(orderPaymentOption(card, { creditAccountCardNumber, type: 'eventual', amount: Number(amount) }))
      }
    >
      <CardBanner card={card} />
      <InputAmountField
        name="amount"
        caption={intl.formatMessage({ id: 'cards.payment-option.input' })}
        currency={currency}
        submitOnDone
      />
    </Step>
  )
}
DCardsPaymentOptionStepTwo.displayName = 'Cards.PaymentOption.StepTwo'
