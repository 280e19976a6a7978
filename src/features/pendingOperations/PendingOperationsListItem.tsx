import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { PendingOperation } from '@/api/records/pendingOperations'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card, { type CardType } from '@/ui/base/Card'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Text from '@/ui/base/Text'
import FormattedDate from '@/ui/dates/FormattedDate'
import { formatAmount } from '@/utils/formatters'

type Props = {
  operation: PendingOperation
  cardType?: CardType
  /** Without it the card is no button, as inside a row that is ticked. */
  onPress?: () => void
}

function DPendingOperationsListItem({ operation, cardType, onPress }: Themed<Props>) {
  const intl = useIntl()
  return (
    <Card
      testID={`operation-${operation.id}`}
      type={cardType}
      touch={onPress ? 'opacity' : 'simple'}
      onPress={onPress}
      style={styles.card}
    >
      <View style={styles.row}>
        <Text type="caption" color="dark-light-solid" style={styles.wide}>
          {intl.formatMessage({ id: 'pendingOperations.type' })}
        </Text>
        <FormattedDate date={operation.insertionDate} color="dark-light-solid" />
      </View>
      <View style={styles.row}>
        <Text type="callout" numberOfLines={2} style={styles.wide}>
          {operation.description}
        </Text>
        {/* To the cent: a batch is approved from these rows alone. */}
        <Text type="headline">{formatAmount(operation.amount, intl)}</Text>
        <CurrencyBadge label={operation.currency} />
      </View>
    </Card>
  )
}
DPendingOperationsListItem.displayName = 'PendingOperations.List.Item'

const styles = StyleSheet.create({
  card: { rowGap: spacings.xs, padding: spacings.sm },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  wide: { flex: 1 },
})

export default inject(DPendingOperationsListItem)
