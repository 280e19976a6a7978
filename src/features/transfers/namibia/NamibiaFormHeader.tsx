/*
 * Recaps a Namibia transfer at the head of a form, as far as it is known by then. Both form steps
 * use it, and each passes just the fields it has. Bank details and amount are left out while
 * missing, whereas the account type and date rows get their value even if it is undefined.
 */
import { useIntl } from 'react-intl'
import DebitAccountRow from '@/features/accounts/DebitAccountRow'
import type { DebitAccount } from '@/features/accounts/types'
import type { MessageId } from '@/i18n/messages'
import { Recap, RecapColumns, RecapRow } from '@/ui/form/Recap'
import { formatAmount } from '@/utils/formatters'

export type NamibiaTransfer = {
  debitAccount: DebitAccount
  destinationAccount: string
  amount?: string | number
  bankName?: string
  bankCounter?: string
  accountType?: string
  transferDate?: string
}

export default function DTransfersExternalNamibiaFormHeader(props: NamibiaTransfer & { transparent?: boolean }) {
  const { debitAccount, amount, bankName, bankCounter } = props
  const intl = useIntl()
  const text = (id: MessageId) => intl.formatMessage({ id })

  // The bank's name and counter appear together or not at all. The explicit null matters: with &&
  // alone an empty name would itself become a child, and React Native does not take bare strings
  // outside a Text. The amount is compared with undefined so that 0 is still shown.
  return (
    <Recap transparent={props.transparent}>
      <DebitAccountRow account={debitAccount} />
      <RecapRow label={text('app.to')} value={props.destinationAccount} />
      {bankName && bankCounter ? (
        <RecapColumns>
          <RecapRow label={text('transfers.external.bankName')} value={bankName} />
          <RecapRow align="right" label={text('transfers.external.bankCounter')} value={bankCounter} />
        </RecapColumns>
      ) : null}
      <RecapRow label={text('account.type')} value={props.accountType} />
      <RecapRow label={text('transfers.when')} value={props.transferDate} />
      {amount !== undefined && <RecapRow label={text('transfers.amount')} value={formatAmount(amount, intl)} />}
    </Recap>
  )
}
