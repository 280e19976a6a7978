import { use, useState } from 'react'
import { amountText } from './amountText'
import { TypedAmounts } from './formContexts'
import InputAmount, { type InputAmountProps } from './InputAmount'
import { type BoundProps, withField } from './withField'

const Field = withField<InputAmountProps>(InputAmount)

type Props = Omit<BoundProps<InputAmountProps>, 'value' | 'typedBefore' | 'onType'> & Pick<InputAmountProps, 'value'>

/** Its entry may start as a number, and is a text once typed: a request takes `Number(values.amount)`. */
export default function InputAmountField({ value, ...props }: Props) {
  const typedAmounts = use(TypedAmounts)
  const [typedBefore] = useState(() => typedAmounts?.get(props.name))
  return (
    <Field
      {...props}
      value={amountText(value, props.minimumFractionDigits ?? 2)}
      typedBefore={typedBefore}
      onType={amount => typedAmounts?.set(props.name, amount)}
    />
  )
}
