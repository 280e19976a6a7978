/*
 * Lays out an international transfer for reading: accounts and amount, who bears the costs, the
 * destination bank, the charges and the optional texts. All of it is drawn from the body and the
 * expenses passed in, so the component keeps no state.
 */
import { useIntl } from 'react-intl'
import type { InternationalTransferBody, TransferResult } from '@/api/records/transfers'
import Summary from '@/features/orders/transaction/summary/Summary'
import { listCharges } from '@/features/orders/transaction/summary/SummaryExpenses'
import SummaryRows from '@/features/orders/transaction/summary/SummaryRows'
import { formatAmount } from '@/utils/formatters'
import { optionalNames, rowsOf } from '../fields'
import type { StepTwoParams } from '../params'
import TransfersFormHeader from '../TransfersFormHeader'
import { costLabels } from './costs'

type Props = Pick<StepTwoParams, 'debitAccount' | 'creditAccount'> & {
  body: InternationalTransferBody
  expenses?: TransferResult['expenses']
  onSubmit?: () => unknown
}

export default function DTransfersInternationalSummary({
  debitAccount,
  creditAccount,
  body,
  expenses,
  onSubmit,
}: Props) {
  const intl = useIntl()
  // Serves two rows: who bears the costs, and what they come to.
  const label = intl.formatMessage({ id: 'transfers.international.costs' })
  // Charges of 12.5 and 3 give 15.5, and an empty list gives 0, which is still shown.
  const costs = listCharges(expenses).reduce((sum, { amount }) => sum + amount, 0)

  // The body holds the bank fields and optional texts even when they are switched off, so useSwift
  // and hasOptional decide which rows appear.
  return (
    <Summary
      DetailsComponent={<TransfersFormHeader {...{ debitAccount, creditAccount }} amount={body.amount} transparent />}
      extraData={[
        { label, value: intl.formatMessage({ id: costLabels[body.expensesDetails] }) },
        ...rowsOf(intl, body, body.useSwift ? ['swift'] : ['bankName', 'bankAddress']),
      ]}
      ExpensesComponent={<SummaryRows rows={[{ label, value: formatAmount(costs, intl) }]} />}
      optionalData={rowsOf(intl, body, body.hasOptional ? optionalNames('international') : [])}
      onSubmit={onSubmit}
    />
  )
}
