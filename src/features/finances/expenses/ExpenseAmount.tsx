import { useIntl } from 'react-intl'
import Text, { type TextColor, type TextType } from '@/ui/base/Text'
import { shortenCurrencyValue } from '@/utils/formatters'

type Props = { amount: number; type?: TextType; color?: TextColor }

export default function ExpenseAmount({ amount, type = 'callout', color = amount > 0 ? 'success' : 'dark' }: Props) {
  return (
    <Text type={type} color={color}>
      {shortenCurrencyValue(amount, useIntl())}
    </Text>
  )
}
