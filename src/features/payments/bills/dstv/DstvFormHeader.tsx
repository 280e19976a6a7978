/*
 * Draws the head of the television screens: the debited account, the subscriber and, once a
 * service, balance or deadline is known, a second group of columns. Children follow inside the
 * same recap, which is how the summary adds its own rows. With `isSummary` the recap turns
 * transparent, the balance is written out and the deadline moves in front of it.
 */
import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import DebitAccountRow from '@/features/accounts/DebitAccountRow'
import type { DebitAccount } from '@/features/accounts/types'
import { Recap, RecapColumns } from '@/ui/form/Recap'
import type { DstvService } from '@/utils/businessConstants'
import { formatAmount, formatDay, shortenCurrencyValue } from '@/utils/formatters'
import type { Subscriber } from '../actions'
import { BillRow } from '../BillRow'

export type Subscription = Subscriber & {
  account: DebitAccount
  customerName: string
  /** The chosen service. */
  availableOptions?: DstvService
  balance?: number
  deadline?: string
}

export default function DPaymentDstvFormHeader(props: Subscription & { isSummary?: boolean; children?: ReactNode }) {
  const { availableOptions: service, balance, deadline, isSummary } = props
  const intl = useIntl()
  // A balance of 1,500,000.1 is shortened during the steps, but the summary shows it as
  // 1,500,000.10.
  const formatBalance = isSummary ? formatAmount : shortenCurrencyValue
  // Tested against undefined so that a balance of zero still gets its row. The keys are needed
  // because the two rows are rendered as an array.
  const balanceRow = balance !== undefined && (
    <BillRow key="balance" label="app.balance" value={formatBalance(balance, intl)} align="right" />
  )
  const deadlineRow = deadline !== undefined && (
    <BillRow key="deadline" label="payments.dstv.deadline" value={formatDay(deadline, intl)} align="right" />
  )

  return (
    <Recap transparent={isSummary}>
      <DebitAccountRow account={props.account} />
      <RecapColumns>
        <BillRow label="payments.dstv.customerNumber" value={props.customerNumber} />
        <BillRow label="payments.dstv.smartCard" value={props.smartCard} />
        <BillRow label="payments.dstv.customer" value={props.customerName} align="right" />
      </RecapColumns>
      {service || balance !== undefined || deadline ? (
        <RecapColumns>
          <BillRow
            label="payments.dstv.availableOptions"
            value={service && intl.formatMessage({ id: `payments.dstv.${service}` })}
          />
          {isSummary ? [deadlineRow, balanceRow] : [balanceRow, deadlineRow]}
        </RecapColumns>
      ) : null}
      {props.children}
    </Recap>
  )
}
