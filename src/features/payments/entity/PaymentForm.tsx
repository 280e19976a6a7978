import { useIntl } from 'react-intl'
import DebitAccountRow from '@/features/accounts/DebitAccountRow'
import type { DebitAccount } from '@/features/accounts/types'
import FormGroup from '@/ui/form/FormGroup'
import { Recap } from '@/ui/form/Recap'
import PaymentItem from '../PaymentItem'
import type { Payee } from '../types'

type Props = { debitAccount: DebitAccount; entity: Payee; transparent?: boolean }

/** Who pays whom: the banner above the amount and above the summary. */
export default function DPaymentForm({ debitAccount, entity, transparent }: Props) {
  const intl = useIntl()
  return (
    <Recap transparent={transparent}>
      <DebitAccountRow account={debitAccount} />
      <FormGroup label={intl.formatMessage({ id: 'app.to' })} last>
        <PaymentItem item={entity} />
      </FormGroup>
    </Recap>
  )
}
DPaymentForm.displayName = 'Payment.Form.Header'
