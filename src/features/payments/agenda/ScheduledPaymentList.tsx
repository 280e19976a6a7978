import { useCallback, useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { PaymentMaturity } from '@/api/records/scheduledPayments'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Line from '@/ui/base/Line'
import Text from '@/ui/base/Text'
import FormattedDate from '@/ui/dates/FormattedDate'
import ScrollableList, { type ScrollableListProps } from '@/ui/lists/ScrollableList'
import { formatAmount } from '@/utils/formatters'
import DScheduledPaymentModal from './ScheduledPaymentModal'
import { titleOf } from './selectors'

/** The maturities, each of which opens its panel. */
export default function DScheduledPaymentList(list: Omit<ScrollableListProps<PaymentMaturity>, 'renderItem'>) {
  // The maturity stays while its panel closes.
  const [panel, setPanel] = useState<{ payment: PaymentMaturity; isOpen: boolean }>()
  const renderItem = useCallback(
    ({ item }: { item: PaymentMaturity }) => (
      <DScheduledPaymentListItem item={item} onPress={() => setPanel({ payment: item, isOpen: true })} />
    ),
    [],
  )

  return (
    <>
      <ScrollableList
        {...list}
        renderItem={renderItem}
        ListHeaderComponent={<View style={styles.spacer} />}
        keyboardShouldPersistTaps="always"
        showsVerticalScrollIndicator={false}
      />
      {panel && (
        <DScheduledPaymentModal
          payment={panel.payment}
          isModalVisible={panel.isOpen}
          onModalClose={() => setPanel({ ...panel, isOpen: false })}
        />
      )}
    </>
  )
}

function DScheduledPaymentListItem({ item, onPress }: { item: PaymentMaturity; onPress: () => void }) {
  const intl = useIntl()
  return (
    <Card testID={`maturity-${item.id}`} touch="opacity" onPress={onPress} style={styles.card}>
      <Line beside={<FormattedDate date={item.date} color="dark-light-solid" />}>
        <Text type="caption" color="dark-light-solid">
          {item.accountOrBillingNumber}
        </Text>
      </Line>
      <Line
        beside={
          <>
            <Text type="bodybold">{formatAmount(item.amount, intl)}</Text>
            <CurrencyBadge label={item.currency} />
          </>
        }
      >
        <Text type="footnote" numberOfLines={2}>
          {titleOf(item)}
        </Text>
      </Line>
    </Card>
  )
}

const styles = StyleSheet.create({
  spacer: { height: spacings.xs },
  card: { gap: spacings.xs, padding: spacings.sm },
})
