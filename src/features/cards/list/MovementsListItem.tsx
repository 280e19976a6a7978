import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { CardMovement } from '@/api/records/cards'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Text from '@/ui/base/Text'
import FormattedDate from '@/ui/dates/FormattedDate'
import { formatListedAmount } from '@/utils/formatters'

export default function MovementsListItem({ item, onPress }: { item: CardMovement; onPress: () => void }) {
  const intl = useIntl()
  return (
    <Card testID={`movement-${item.id}`} touch="opacity" onPress={onPress} style={styles.card}>
      <View style={styles.line}>
        <Text type="caption" color="dark-light-solid" style={styles.fill}>
          {[item.transactionDescriptive, item.transactionDescription].filter(Boolean).join(' - ')}
        </Text>
        <FormattedDate relative date={item.date} color="dark-light-solid" />
      </View>
      <View style={styles.line}>
        <Text type="caption" style={styles.fill}>
          {item.location}
        </Text>
        <Text type="headline">{formatListedAmount(item.amount, intl)}</Text>
        <CurrencyBadge label={item.currency} />
      </View>
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { rowGap: spacings.xs, padding: spacings.sm },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  fill: { flex: 1 },
})
