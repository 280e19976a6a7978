/*
 * Draws one row of the scheduled transfers list: the description and dates on top, the payee,
 * amount and currency below. The row joins its props with the beneficiary found in the store into
 * one transfer record, and that same record goes to the date choice, the press handler and the
 * delete handler. Whether the row offers a delete button depends on the parent giving onDelete.
 */
import { useIntl } from 'react-intl'
import Payee from '@/features/transfers/beneficiaries/Payee'
import { getBeneficiaryOf } from '@/features/transfers/beneficiaries/selectors'
import { useAppSelector } from '@/reducers/hooks'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Line from '@/ui/base/Line'
import Text from '@/ui/base/Text'
import { deleteButton, swipeButtonWidth } from '@/ui/lists/deleteButton'
import Swipeout from '@/ui/lists/Swipeout'
import { formatAmount, listTexts, writtenDate } from '@/utils/formatters'
import { initialDate } from './initialDate'
import type { ScheduledTransfer } from './params'

/**
 * The beneficiary is left out because the row looks it up by destination account, so a name can
 * still appear when the beneficiaries arrive after the list.
 */
type Props = Omit<ScheduledTransfer, 'beneficiary'> & {
  onPress: (transfer: ScheduledTransfer) => void
  onDelete?: (transfer: ScheduledTransfer) => void
}

export function DTransfersScheduledListItem({ details, transferType, onPress, onDelete, theme }: Themed<Props>) {
  const intl = useIntl()
  const { transferNumber, description, destinationAccount, isRecurringTransfer, endDate, amount, currency } = details
  const beneficiary = useAppSelector(state => getBeneficiaryOf(state, destinationAccount))
  const transfer = { details, transferType, beneficiary }

  // Without onDelete this stays undefined, and Swipeout then gets undefined instead of a list
  // holding one button.
  const deletion =
    onDelete &&
    deleteButton(theme, {
      testID: 'deletescheduledTransfer',
      'aria-label': intl.formatMessage({ id: 'transfers.scheduled.delete' }),
      about: listTexts(description, formatAmount(amount, intl)),
      onPress: () => onDelete(transfer),
    })

  // A recurring transfer shows its next and its last day, as in 2019-11-20 / 2020-10-20. A one-off
  // passes undefined as the second date, and the filter drops whatever is written as nothing, so
  // no stray slash remains.
  return (
    <Swipeout rightButtons={deletion && [deletion]} rightButtonWidth={swipeButtonWidth}>
      <Card
        testID={`scheduledTransfer-${transferNumber}`}
        type="bordered"
        touch="opacity"
        onPress={() => onPress(transfer)}
        style={styles.card}
      >
        <Line
          beside={
            <Text type="caption" color="dark-light-solid">
              {[initialDate(transfer).value, isRecurringTransfer ? endDate : undefined]
                .map(date => writtenDate(date, intl))
                .filter(Boolean)
                .join(' / ')}
            </Text>
          }
        >
          <Text type="caption" color="dark-light-solid" numberOfLines={0}>
            {description}
          </Text>
        </Line>
        <Line
          beside={
            <>
              <Text type="headline">{formatAmount(amount, intl)}</Text>
              {currency ? <CurrencyBadge label={currency} /> : null}
            </>
          }
        >
          <Payee beneficiary={beneficiary} account={destinationAccount} />
        </Line>
      </Card>
    </Swipeout>
  )
}
DTransfersScheduledListItem.displayName = 'TransfersScheduledListItem'

const styles = StyleSheet.create({
  card: { gap: spacings.xs, paddingVertical: spacings.sm, paddingHorizontal: spacings.md },
})

export default inject(DTransfersScheduledListItem)
