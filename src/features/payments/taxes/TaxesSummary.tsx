import { useIntl } from 'react-intl'
import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import { useParams } from '@/navigation/hooks'
import TaxesFormHeader from './TaxesFormHeader'

export default function DPaymentTaxesSummary() {
  const intl = useIntl()
  const payment = useParams<'TaxesPaymentsSummary'>()
  const { isTransfer, beneficiaryName, expenses, optional = false, description, originEmail } = payment

  return (
    <SummaryScreen
      title={intl.formatMessage({ id: 'payments.taxes' })}
      steps={isTransfer ? 3 : 2}
      DetailsComponent={<TaxesFormHeader {...payment} transparent />}
      extraData={[isTransfer && { label: intl.formatMessage({ id: 'payment.taxes.entity' }), value: beneficiaryName }]}
      expenses={expenses}
      expensesLabel={intl.formatMessage({ id: 'payments.taxes.expenses' })}
      optionalData={[
        optional && { label: intl.formatMessage({ id: 'payments.taxes.description' }), value: description },
        optional && { label: intl.formatMessage({ id: 'transfers.originEmail' }), value: originEmail },
      ]}
      footnote={isTransfer ? intl.formatMessage({ id: 'transfers.national.summary.footnote' }) : undefined}
    />
  )
}
