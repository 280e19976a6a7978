import { useIntl } from 'react-intl'
import type { Charges } from '@/api/records/money'
import Summary from '@/features/orders/transaction/summary/Summary'
import { rowsOf } from '../fields'
import NamibiaFormHeader, { type NamibiaTransfer } from './NamibiaFormHeader'

type Props = NamibiaTransfer & {
  beneficiaryName?: string
  destinationEmail?: string
  expenses?: Charges
  onSubmit: () => unknown
}

export default function DTransfersExternalNamibiaSummary({ expenses, onSubmit, ...transfer }: Props) {
  const intl = useIntl()
  return (
    <Summary
      DetailsComponent={<NamibiaFormHeader {...transfer} transparent />}
      expenses={expenses}
      expensesLabel={intl.formatMessage({ id: 'transfers.national.summary.totalComissions' })}
      optionalData={rowsOf(
        intl,
        transfer,
        transfer.destinationEmail ? ['beneficiaryName', 'destinationEmail'] : ['beneficiaryName'],
      )}
      footnote={intl.formatMessage({ id: 'transfers.national.summary.footnote' })}
      onSubmit={onSubmit}
    />
  )
}
