import { useIntl } from 'react-intl'
import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import { useParams } from '@/navigation/hooks'
import { formatAmount } from '@/utils/formatters'
import PaymentForm from './PaymentForm'

export default function DPaymentSummary() {
  const intl = useIntl()
  const { debitAccount, entity, product, reference, amount } = useParams<'ServicePaymentsSummary'>()

  return (
    <SummaryScreen
      title={intl.formatMessage({ id: `payments.${entity.kind}` })}
      steps={2}
      DetailsComponent={<PaymentForm transparent debitAccount={debitAccount} entity={entity} />}
      extraData={[
        product !== undefined && {
          label: intl.formatMessage({ id: 'payments.service.product' }),
          value: [product.code, product.description].filter(Boolean).join(' - '),
        },
        Boolean(reference) && { label: intl.formatMessage({ id: 'payments.service.reference' }), value: reference },
        { label: intl.formatMessage({ id: 'app.amount' }), value: formatAmount(amount, intl, debitAccount.currency) },
      ]}
    />
  )
}
DPaymentSummary.displayName = 'Payment.Summary'
