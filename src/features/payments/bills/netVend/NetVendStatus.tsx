import { useIntl } from 'react-intl'
import type { NetVendResult } from '@/api/records/billPayments'
import BillStatus, { type BillStatusProps } from '../BillStatus'

export default function DPaymentNetVendStatus(props: BillStatusProps<NetVendResult>) {
  const intl = useIntl()
  const { tokens } = props.paymentStatus
  const details = [{ label: intl.formatMessage({ id: 'payments.token' }), value: tokens?.[0]?.token }]
  return <BillStatus {...props} message="payments.netvend" details={details} />
}
DPaymentNetVendStatus.displayName = 'Payment.NetVend.Status'
