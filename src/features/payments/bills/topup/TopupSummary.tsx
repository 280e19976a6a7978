import DebitAccountRow from '@/features/accounts/DebitAccountRow'
import type { DebitAccount } from '@/features/accounts/types'
import Summary from '@/features/orders/transaction/summary/Summary'
import { Recap } from '@/ui/form/Recap'
import { BillRow } from '../BillRow'

type Props = {
  account: DebitAccount
  phone: string
  productDescription: string
  amount: number
  onSubmit: () => unknown
}

export default function DPaymentTopupSummary({ account, phone, productDescription, amount, onSubmit }: Props) {
  return (
    <Summary
      DetailsComponent={
        <Recap transparent>
          <DebitAccountRow account={account} />
          <BillRow label="payments.phoneNumber" value={phone} />
          <BillRow label="payments.topup.product" value={productDescription} />
          <BillRow label="app.amount" value={String(amount)} />
        </Recap>
      }
      onSubmit={onSubmit}
    />
  )
}
DPaymentTopupSummary.displayName = 'Payment.Topup.Summary'
