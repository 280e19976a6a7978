import { useIntl } from 'react-intl'
import DebitAccountRow from '@/features/accounts/DebitAccountRow'
import { Recap, RecapColumns, RecapRow } from '@/ui/form/Recap'
import { formatAmount, formatDay } from '@/utils/formatters'
import type { DatedTaxPaymentParams as Payment } from '../params'

type Props = Pick<Payment, 'account' | 'reference' | 'taxIdNumber'> &
  Partial<Pick<Payment, 'amount' | 'transferDate'>> & { transparent?: boolean }

/** What the earlier steps of a tax payment have said. */
export default function DPaymentTaxesFormHeader({
  account,
  reference,
  taxIdNumber,
  amount,
  transferDate,
  transparent,
}: Props) {
  const intl = useIntl()
  return (
    <Recap transparent={transparent}>
      <DebitAccountRow account={account} />
      <RecapColumns>
        <RecapRow label={intl.formatMessage({ id: 'payments.taxes.reference' })} value={reference} />
        <RecapRow label={intl.formatMessage({ id: 'payments.taxes.taxIdNumber' })} value={taxIdNumber} align="right" />
      </RecapColumns>
      {Number(amount) > 0 && (
        <RecapColumns>
          <RecapRow
            label={intl.formatMessage({ id: 'transfers.amount' })}
            value={formatAmount(amount, intl, account.currency)}
          />
          <RecapRow
            label={intl.formatMessage({ id: 'payments.taxes.transferDate' })}
            value={formatDay(transferDate, intl)}
            align="right"
          />
        </RecapColumns>
      )}
    </Recap>
  )
}
DPaymentTaxesFormHeader.displayName = 'PaymentTaxes.FormHeader'
