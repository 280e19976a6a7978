import { useIntl } from 'react-intl'
import type { PendingOperation } from '@/api/records/pendingOperations'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card, { type CardType } from '@/ui/base/Card'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Line from '@/ui/base/Line'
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
      <Line beside={<FormattedDate date={operation.insertionDate} color="dark-light-solid" />}>
        <Text type="caption" color="dark-light-solid">
          {intl.formatMessage({ id: 'pendingOperations.type' })}
        </Text>
      </Line>
      {/* Whole, and to the cent: a batch is approved from these rows alone. */}
      <Line
        beside={
          <>
            <Text type="headline">{formatAmount(operation.amount, intl)}</Text>
            <CurrencyBadge label={operation.currency} />
          </>
        }
      >
        <Text type="callout" numberOfLines={0}>
          {operation.description}
        </Text>
      </Line>
    </Card>
  )
}
DPendingOperationsListItem.displayName = 'PendingOperations.List.Item'

const styles = StyleSheet.create({ card: { rowGap: spacings.xs, padding: spacings.sm } })

export default inject(DPendingOperationsListItem)
