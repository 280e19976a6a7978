/*
 * Shows an amount in shortened currency form, coloured as success above zero and dark at zero or
 * below, unless the caller passes a colour.
 */
import { useIntl } from 'react-intl'
import Text, { type TextProps } from '@/ui/base/Text'
import { shortenCurrencyValue } from '@/utils/formatters'

type Props = Pick<TextProps, 'type' | 'color' | 'maxGrowth'> & { amount: number }

export default function ExpenseAmount({
  amount,
  type = 'callout',
  color = amount > 0 ? 'success' : 'dark',
  maxGrowth,
}: Props) {
  return (
    <Text type={type} color={color} maxGrowth={maxGrowth}>
      {shortenCurrencyValue(amount, useIntl())}
    </Text>
  )
}
