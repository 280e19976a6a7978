/*
 * Sums up a transfer in rows: the accounts, the day or period, the amount and the beneficiary. It
 * keeps no state and draws what its props hold, so the first step can use it with two accounts
 * alone. The rows for schedule and amount are left out when their prop is missing, while the
 * beneficiary's rows are handed on even with an undefined value.
 */
import { useIntl } from 'react-intl'
import type { DebitAccount } from '@/features/accounts/types'
import type { MessageId } from '@/i18n/messages'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Text from '@/ui/base/Text'
import { type Schedule, UNIQUE } from '@/ui/dates/schedule'
import { Recap, RecapColumns, RecapRow } from '@/ui/form/Recap'
import { type TransferExecutionStatus, transferExecutionStatus } from '@/utils/businessConstants'
import { capitalizeWord, formatAmount, formatDay } from '@/utils/formatters'

type Props = {
  debitAccount: DebitAccount
  creditAccount: { number: string }
  /** Shown when the bank knows the destination by another number than the one given. */
  destinationAccount?: string
  /**
   * Without it no day is shown, even when `debitDate` is given.
   */
  schedule?: Schedule
  /** The bank's own day, which takes the place of the schedule's first. */
  debitDate?: string
  /**
   * Adds a footnote when it is the next available day and there is a schedule. Other values change
   * nothing here.
   */
  executionDateStatus?: TransferExecutionStatus
  /**
   * Only `undefined` hides the row, so an amount of 0 is shown.
   */
  amount?: string | number
  /**
   * Marks the amount and drops category and motive. Without an amount there is no row to carry the
   * mark.
   */
  urgent?: boolean
  beneficiaryName?: string
  beneficiaryAddress?: string
  category?: string
  motive?: string
  transparent?: boolean
}

export default function DTransfersFormHeader(props: Props) {
  const { debitAccount, creditAccount, destinationAccount, schedule, debitDate, amount, urgent } = props
  const intl = useIntl()
  const text = (id: MessageId) => intl.formatMessage({ id })
  // The empty string keeps the word "undefined" out of the start and end text, which joins two
  // days in a template.
  const dayText = (date: string | undefined) => formatDay(date, intl) ?? ''
  // `||` rather than `??`, so that an empty `debitDate` gives way to the schedule's first day as
  // well.
  const day = dayText(debitDate || schedule?.startDate)
  // Undefined without a schedule, false for a one-off one. Either way the columns of start and end
  // aren't drawn. The footnote's text receives it too, to word a recurring transfer differently
  // from a single one.
  const recurs = schedule && schedule.periodId !== UNIQUE

  // Built here but placed beside the amount below.
  const urgentMark = urgent && (
    <Text type="caption" color="success">
      {text('transfers.urgent').toUpperCase()}
    </Text>
  )

  return (
    <Recap transparent={props.transparent}>
      <RecapRow
        label={debitAccount.name ?? ''}
        value={debitAccount.number}
        beside={<CurrencyBadge label={debitAccount.currency} />}
      />
      <RecapRow label={text('app.to')} value={creditAccount.number} />
      {destinationAccount !== creditAccount.number && (
        <RecapRow label={text('transfers.accountNumber')} value={destinationAccount} />
      )}
      {schedule && !recurs && <RecapRow testID="when" label={text('transfers.when')} value={day} />}
      {recurs && (
        <RecapColumns>
          <RecapRow
            testID="when"
            label={text('form.schedule.periodicity')}
            value={capitalizeWord(schedule.periodicity)}
          />
          <RecapRow align="right" label={text('transfers.startEnd')} value={`${day} - ${dayText(schedule.endDate)}`} />
        </RecapColumns>
      )}
      {schedule && props.executionDateStatus === transferExecutionStatus.NEXT_AVAILABLE_DAY && (
        <Text type="footnote" numberOfLines={0}>
          {intl.formatMessage({ id: 'transfers.summary.footnote.nextAvailableDay' }, { day, recurs })}
        </Text>
      )}
      {amount !== undefined && (
        <RecapRow label={text('transfers.amount')} value={formatAmount(amount, intl)} beside={urgentMark} />
      )}
      <RecapRow label={text('transfers.beneficiaryName')} value={props.beneficiaryName} />
      <RecapRow label={text('transfers.beneficiaryAddress')} value={props.beneficiaryAddress} />
      {!urgent && <RecapRow label={text('transfers.external.category')} value={props.category} />}
      {!urgent && <RecapRow label={text('transfers.external.motive')} value={props.motive} />}
    </Recap>
  )
}
DTransfersFormHeader.displayName = 'Transfers.Form.Header'
