import { useIntl } from 'react-intl'
import type { SavingFrequency } from '@/api/records/savings'
import Text from '@/ui/base/Text'
import { formatAmount } from '@/utils/formatters'

type Props = {
  /** Of a plan that is being made: beside the amount of a daily transfer, made on workdays, the caption would confuse. */
  frequency?: SavingFrequency
  amount: number
}

/** What a plan comes to for each calendar day. */
export default function PerDay({ frequency, amount }: Props) {
  const intl = useIntl()
  if (frequency === 'daily' || amount <= 0) return null
  return (
    <Text type="captionsmall" color="dark-light-solid" numberOfLines={0}>
      {formatAmount(amount, intl)} {intl.formatMessage({ id: 'app.daily' })}
    </Text>
  )
}
