import { useIntl } from 'react-intl'
import { StyleSheet } from 'react-native'
import type { Numeric } from '@/api/records/money'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import FormGroup from '@/ui/form/FormGroup'
import { RecapColumns } from '@/ui/form/Recap'
import TextGroup from '@/ui/form/TextGroup'
import { formatAmount } from '@/utils/formatters'

export default function AmountAndCurrency({ amount, currency }: { amount: Numeric; currency: string }) {
  const intl = useIntl()
  return (
    <RecapColumns>
      <TextGroup
        last
        label={intl.formatMessage({ id: 'cardless.modal.amount' })}
        value={formatAmount(amount, intl)}
        type="headline"
      />
      <FormGroup last label={intl.formatMessage({ id: 'cardless.modal.currency' })} alignLabel="right">
        <CurrencyBadge label={currency?.toUpperCase()} style={styles.badge} />
      </FormGroup>
    </RecapColumns>
  )
}

const styles = StyleSheet.create({ badge: { alignSelf: 'flex-end' } })
