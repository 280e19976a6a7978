import { useIntl } from 'react-intl'
import { object } from 'yup'
import { amountRule } from '@/ui/form/amountRule'
import InputAmountField from '@/ui/form/InputAmountField'
import { Recap, RecapRow } from '@/ui/form/Recap'
import Step from '@/ui/form/Step'
import { validationMessages } from '@/utils/validationMessages'

type Props = {
  title: string
  step: number
  maxSteps: number
  name: string
  currency: string
  /** The goal so far. */
  total?: number
  currentAmount?: number
  onSubmit: (amount: number) => unknown
}

/** How much is to be saved. */
export default function DSavingsStepOne({ name, currency, total = 0, currentAmount = 0, onSubmit, ...step }: Props) {
  const intl = useIntl()
  const tooLittle = validationMessages(intl).minAmount({ values: { min: currentAmount } })

  return (
    <Step<{ amount: number | string }>
      {...step}
      initialValues={{ amount: total }}
      validationSchema={object({ amount: amountRule(intl).moreThan(currentAmount, tooLittle) })}
      onSubmit={({ amount }) => onSubmit(Number(amount))}
    >
      <Recap>
        <RecapRow label={intl.formatMessage({ id: 'savings.name' })} value={name} />
      </Recap>
      <InputAmountField
        name="amount"
        minimumFractionDigits={0}
        caption={intl.formatMessage({ id: 'savings.currencyMessage' })}
        currency={currency}
        submitOnDone
      />
    </Step>
  )
}
