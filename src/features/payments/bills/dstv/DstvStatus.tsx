/*
 * Turns the result of a television payment into labelled lines for its amount, date and product,
 * and leaves the rest of the status screen to `BillStatus`.
 */
import { useIntl } from 'react-intl'
import type { DstvResult } from '@/api/records/billPayments'
import { formatAmount, writtenDate } from '@/utils/formatters'
import BillStatus, { type BillStatusProps } from '../BillStatus'

export default function DPaymentDstvStatus(props: BillStatusProps<DstvResult>) {
  const intl = useIntl()
  const { amount, date, product } = props.paymentStatus
  const details = [
    { label: intl.formatMessage({ id: 'app.amount' }), value: formatAmount(amount, intl) },
    { label: intl.formatMessage({ id: 'app.date' }), value: writtenDate(date, intl) },
    { label: intl.formatMessage({ id: 'payments.dstv.productType' }), value: product },
  ]
  // The props are spread first, so the message and details set here win over any passed in.
  return <BillStatus {...props} message="payments.dstv" details={details} />
}
DPaymentDstvStatus.displayName = 'Payment.Dstv.Status'
