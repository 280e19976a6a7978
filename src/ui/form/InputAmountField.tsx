import { useEffect, useState } from 'react'
import { amountText } from './amountText'
import InputAmount, { type InputAmountProps } from './InputAmount'
import { type BoundProps, withField } from './withField'

const Field = withField<InputAmountProps>(InputAmount)

type Props = Omit<BoundProps<InputAmountProps>, 'value'> & Pick<InputAmountProps, 'value'>

/**
 * Its entry may start as a number, and is a text once typed: a request takes `Number(values.amount)`. A `value` is
 * written into the entry whenever it changes, and may be typed over.
 */
export default function InputAmountField({ value, ...props }: Props) {
  const given = amountText(value, props.minimumFractionDigits ?? 2)
  const [written, setWritten] = useState<string>()
  useEffect(() => setWritten(given), [given])
  return <Field {...props} value={given === written ? undefined : given} />
}
