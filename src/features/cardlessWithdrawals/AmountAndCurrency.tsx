import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import type { Numeric } from '@/api/records/money'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import FormGroup from '@/ui/form/FormGroup'
import TextGroup from '@/ui/form/TextGroup'
import { formatAmount } from '@/utils/formatters'

export default function AmountAndCurrency({ amount, currency }: { amount: Numeric; currency: string }) {
  const intl = useIntl()
  return (
    <View style={styles.row}>
      <TextGroup
        last
        label={intl.formatMessage({ id: 'cardless.modal.amount' })}
        value={formatAmount(amount, intl)}
        type="headline"
        style={styles.amount}
      />
      <FormGroup
        last
        label={intl.formatMessage({ id: 'cardless.modal.currency' })}
        alignLabel="right"
        style={styles.currency}
      >
        <CurrencyBadge label={currency?.toUpperCase()} style={styles.badge} />
      </FormGroup>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  amount: { flex: 2 },
  currency: { flex: 1 },
  badge: { alignSelf: 'flex-end' },
})
