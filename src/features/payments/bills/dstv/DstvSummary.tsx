/*
 * Shows a television payment for confirmation, with the subscription's header on top and the
 * figures of the chosen service below. The figures differ by service, while the payment type and
 * product are passed on whatever the service.
 */
import Summary from '@/features/orders/transaction/summary/Summary'
import { RecapColumns } from '@/ui/form/Recap'
import type { DstvService } from '@/utils/businessConstants'
import { AmountRow, BillRow } from '../BillRow'
import DPaymentDstvFormHeader, { type Subscription } from './DstvFormHeader'

type Props = Subscription & {
  availableOptions: DstvService
  paymentType?: string
  product?: string
  amount: number
  amountInDebt?: number
  partialOrTotal?: 'partial' | 'total'
  onSubmit: () => unknown
}

export default function DPaymentsDstvSummary(props: Props) {
  const { paymentType, product, amount, amountInDebt, partialOrTotal, onSubmit, ...subscription } = props
  // The zero serves only the sum below. The header gets `subscription` itself, where a missing
  // balance stays missing and has no row.
  const { availableOptions: service, balance = 0 } = subscription

  // A due payment sets the debt beside what is paid of it. The box office adds the charge to the
  // balance, so 1,500,000.10 and 0.20 make 1,500,000.30; a change of package shows its amount
  // alone.
  const figures =
    service === 'duePayment' ? (
      <RecapColumns>
        <AmountRow label="payments.dstv.amountInDebt" amount={amountInDebt} />
        <AmountRow
          label={partialOrTotal ? `payments.dstv.${partialOrTotal}Amount` : 'app.amount'}
          amount={amount}
          align="right"
          type="bodybold"
        />
      </RecapColumns>
    ) : (
      <RecapColumns>
        <AmountRow label="app.amount" amount={amount} type="bodybold" />
        {service === 'boxOffice' && (
          <AmountRow label="payments.dstv.balanceAfterCharge" amount={amount + balance} align="right" />
        )}
      </RecapColumns>
    )

  return (
    <Summary
      DetailsComponent={
        <DPaymentDstvFormHeader {...subscription} isSummary>
          <BillRow label="payments.dstv.paymentType" value={paymentType} />
          <BillRow label="payments.dstv.productType" value={product} />
          {figures}
        </DPaymentDstvFormHeader>
      }
      onSubmit={onSubmit}
    />
  )
}
