import { amountText } from './amountText'
import InputAmount, { type InputAmountProps } from './InputAmount'
import { type BoundProps, withField } from './withField'

const Field = withField<InputAmountProps>(InputAmount)

type Props = Omit<BoundProps<InputAmountProps>, 'value'> & Pick<InputAmountProps, 'value'>

/** Its entry may start as a number, and is a text once typed: a request takes `Number(values.amount)`. */
export default function InputAmountField({ value, ...props }: Props) {
  return <Field {...props} value={amountText(value, props.minimumFractionDigits ?? 2)} />
}
