import { useIntl } from 'react-intl'
import type { DebitAccount } from '@/features/accounts/types'
import type { MessageId } from '@/i18n/messages'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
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

  return (
    <Recap transparent={props.transparent}>
      <RecapRow
        label={debitAccount.number}
        value={debitAccount.name || '-'}
        beside={<CurrencyBadge label={debitAccount.currency} />}
      />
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
