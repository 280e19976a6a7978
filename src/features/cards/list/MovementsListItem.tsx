/*
 * Draws one card movement as a pressable card of two lines: its descriptive texts beside the date,
 * then its location beside the amount and currency.
 */
import { useIntl } from 'react-intl'
import type { CardMovement } from '@/api/records/cards'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Line from '@/ui/base/Line'
import Text from '@/ui/base/Text'
import FormattedDate from '@/ui/dates/FormattedDate'
import { formatListedAmount } from '@/utils/formatters'

export default function MovementsListItem({ item, onPress }: { item: CardMovement; onPress: () => void }) {
  const intl = useIntl()
  // Empty texts are dropped before the join, so a movement with just one of the two reads without
  // a dangling " - ". If both are missing, the date still stands beside an empty text.
  return (
    <Card testID={`movement-${item.id}`} touch="opacity" onPress={onPress} style={styles.card}>
      <Line beside={<FormattedDate relative date={item.date} color="dark-light-solid" />}>
        <Text type="caption" color="dark-light-solid">
          {[item.transactionDescriptive, item.transactionDescription].filter(Boolean).join(' - ')}
        </Text>
      </Line>
      <Line
        beside={
          <>
            <Text type="headline">{formatListedAmount(item.amount, intl)}</Text>
            <CurrencyBadge label={item.currency} />
          </>
        }
      >
        <Text type="caption">{item.location}</Text>
      </Line>
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { rowGap: spacings.xs, padding: spacings.sm },
})
