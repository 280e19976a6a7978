import { useIntl } from 'react-intl'
import { View } from 'react-native'
import Payee from '@/features/transfers/beneficiaries/Payee'
import { getBeneficiaryOf } from '@/features/transfers/beneficiaries/selectors'
import { useAppSelector } from '@/reducers/hooks'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Text from '@/ui/base/Text'
import { deleteButton, swipeButtonWidth } from '@/ui/lists/deleteButton'
import Swipeout from '@/ui/lists/Swipeout'
import { formatAmount, writtenDate } from '@/utils/formatters'
import { initialDate } from './initialDate'
import type { ScheduledTransfer } from './ScheduledTransfers'

type Props = Omit<ScheduledTransfer, 'beneficiary'> & {
  onPress: (transfer: ScheduledTransfer) => void
  onDelete?: (transfer: ScheduledTransfer) => void
}

export function DTransfersScheduledListItem({ details, transferType, onPress, onDelete, theme }: Themed<Props>) {
  const intl = useIntl()
  const { transferNumber, description, destinationAccount, isRecurringTransfer, endDate, amount, currency } = details
  const beneficiary = useAppSelector(state => getBeneficiaryOf(state, destinationAccount))
  const transfer = { details, transferType, beneficiary }

  const deletion =
    onDelete &&
    deleteButton(theme, {
      testID: 'deletescheduledTransfer',
      'aria-label': intl.formatMessage({ id: 'transfers.scheduled.delete' }),
      onPress: () => onDelete(transfer),
    })

  return (
    <Swipeout rightButtons={deletion && [deletion]} rightButtonWidth={swipeButtonWidth}>
      <Card
        testID={`scheduledTransfer-${transferNumber}`}
        type="bordered"
        touch="opacity"
        onPress={() => onPress(transfer)}
        style={styles.card}
      >
        <View style={styles.line}>
          <Text type="caption" color="dark-light-solid" style={styles.fill}>
            {description}
          </Text>
          <Text type="caption" color="dark-light-solid">
            {[initialDate(transfer).value, isRecurringTransfer ? endDate : undefined]
              .map(date => writtenDate(date, intl))
              .filter(Boolean)
              .join(' / ')}
          </Text>
        </View>
        <View style={styles.line}>
          <View style={styles.fill}>
            <Payee beneficiary={beneficiary} account={destinationAccount} />
          </View>
          <Text type="headline">{formatAmount(amount, intl)}</Text>
          {currency ? <CurrencyBadge label={currency} /> : null}
        </View>
      </Card>
    </Swipeout>
  )
}
DTransfersScheduledListItem.displayName = 'TransfersScheduledListItem'

const styles = StyleSheet.create({
  card: { gap: spacings.xs, paddingVertical: spacings.sm, paddingHorizontal: spacings.md },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacings.xs },
  fill: { flex: 1 },
})

export default inject(DTransfersScheduledListItem)
