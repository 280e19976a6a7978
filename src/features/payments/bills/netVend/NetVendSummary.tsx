import Summary from '@/features/orders/transaction/summary/Summary'
import { Recap, RecapColumns } from '@/ui/form/Recap'
import { AmountRow, BillRow } from '../BillRow'
import MeterRecap, { type Meter } from './MeterRecap'

type Props = Required<Meter> & { amount: string; name: string; address: string; onSubmit: () => unknown }

export default function DPaymentNetVendSummary({ amount, name, address, onSubmit, ...meter }: Props) {
  return (
    <Summary
      DetailsComponent={
        <MeterRecap meter={meter} isSummary>
          <RecapColumns>
            <AmountRow label="app.amount" amount={amount} type="bodybold" />
            <AmountRow label="app.balanceAfterCharge" amount={meter.balance + Number(amount)} align="right" />
          </RecapColumns>
        </MeterRecap>
      }
      ExpensesComponent={
        <Recap transparent>
          <RecapColumns>
            <BillRow label="payments.netvend.name" value={name} />
            <BillRow label="payments.netvend.address" value={address} align="right" />
          </RecapColumns>
        </Recap>
      }
      onSubmit={onSubmit}
    />
  )
}
DPaymentNetVendSummary.displayName = 'Payment.NetVend.Summary'
