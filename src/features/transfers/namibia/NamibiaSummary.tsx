import { useIntl } from 'react-intl'
import type { Money } from '@/api/records/money'
import Summary from '@/features/orders/transaction/summary/Summary'
import { rowsOf } from '../fields'
import { TotalCommissions, totalOf } from '../TotalCommissions'
import NamibiaFormHeader, { type NamibiaTransfer } from './NamibiaFormHeader'

type Props = NamibiaTransfer & {
  beneficiaryName?: string
  destinationEmail?: string
  expenses?: Money
  onSubmit: () => unknown
}

export default function DTransfersExternalNamibiaSummary({ expenses, onSubmit, ...transfer }: Props) {
  const intl = useIntl()
  const total = totalOf(expenses)
  return (
    <Summary
      DetailsComponent={<NamibiaFormHeader {...transfer} transparent />}
      ExpensesComponent={total && <TotalCommissions {...total} />}
      optionalData={rowsOf(intl, transfer, [
        'beneficiaryName',
        Boolean(transfer.destinationEmail) && 'destinationEmail',
      ])}
      footnote={intl.formatMessage({ id: 'transfers.national.summary.footnote' })}
      onSubmit={onSubmit}
    />
  )
}
