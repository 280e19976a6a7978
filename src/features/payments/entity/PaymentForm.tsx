import { useIntl } from 'react-intl'
import DebitAccountRow from '@/features/accounts/DebitAccountRow'
import type { DebitAccount } from '@/features/accounts/types'
import FormGroup from '@/ui/form/FormGroup'
import { Recap } from '@/ui/form/Recap'
import PaymentItem, { type Payee } from '../PaymentItem'

/** Who pays whom: the banner above the amount and above the summary. */
export default function DPaymentForm({ debitAccount, entity }: { debitAccount: DebitAccount; entity: Payee }) {
  const intl = useIntl()
  return (
    <Recap>
      <DebitAccountRow account={debitAccount} />
      <FormGroup label={intl.formatMessage({ id: 'app.to' })} last>
        <PaymentItem item={entity} />
      </FormGroup>
    </Recap>
  )
}
DPaymentForm.displayName = 'Payment.Form.Header'
