import { useIntl } from 'react-intl'
import type { SavingFrequency } from '@/api/records/savings'
import Text from '@/ui/base/Text'
import { formatAmount } from '@/utils/formatters'

/** What a plan comes to for each calendar day. Beside the amount of a daily transfer, made on workdays, it would confuse. */
export default function PerDay({ frequency, amount }: { frequency: SavingFrequency; amount: number }) {
  const intl = useIntl()
  if (frequency === 'daily' || amount <= 0) return null
  return (
    <Text type="captionsmall" color="dark-light-solid" numberOfLines={0}>
      {formatAmount(amount, intl)} {intl.formatMessage({ id: 'app.daily' })}
    </Text>
  )
}
