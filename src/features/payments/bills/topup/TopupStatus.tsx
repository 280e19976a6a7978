import { useIntl } from 'react-intl'
import type { TopUpResult } from '@/api/records/billPayments'
import BillStatus, { type BillStatusProps } from '../BillStatus'

export default function DPaymentTopupStatus(props: BillStatusProps<TopUpResult>) {
  const intl = useIntl()
  const { token } = props.paymentStatus
  const details = [{ label: intl.formatMessage({ id: 'payments.token' }), value: token }]
  return <BillStatus {...props} message="payments.topup.header" details={details} />
}
DPaymentTopupStatus.displayName = 'Payment.Topup.Status'
