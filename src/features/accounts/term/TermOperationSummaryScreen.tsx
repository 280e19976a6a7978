/*
 * Sums up a deposit operation as the second of its two steps, from the order in the route params.
 * The shared summary screen gets the recap as an element, so this code just arranges the order's
 * fields.
 */
import { useIntl } from 'react-intl'
import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import { useParams } from '@/navigation/hooks'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import { Recap, RecapColumns, RecapRow } from '@/ui/form/Recap'
import { formatAmount } from '@/utils/formatters'
import type { TermOrder } from './params'

export default function DTermAccountsOperationsSummaryContainer() {
  const intl = useIntl()
  const order = useParams<'TermAccountsOperationSummaryContainer'>()
  return (
    <SummaryScreen
      title={intl.formatMessage({ id: `accounts.term.operations.${order.operationType}` })}
      steps={2}
      DetailsComponent={<DTermAccountsOperationsFormHeader {...order} />}
    />
  )
}

/**
 * `account` is the side the money leaves: the current account when reinforcing, the deposit when
 * mobilising. The other side is known by its number alone. The amount is formatted without a
 * currency, which the badge beside the source account shows instead.
 */
function DTermAccountsOperationsFormHeader({ account, destinationAccount, date, amount }: TermOrder) {
  const intl = useIntl()
  return (
    <Recap transparent>
      <RecapRow
        label={account.number}
        labelSideContent={<CurrencyBadge label={account.currency} />}
        value={account.name || '-'}
      />
      <RecapColumns>
        <RecapRow label={intl.formatMessage({ id: 'app.to' })} value={destinationAccount} />
        <RecapRow label={intl.formatMessage({ id: 'app.date' })} value={date} align="right" />
      </RecapColumns>
      <RecapRow
        label={intl.formatMessage({ id: 'transfers.amount' })}
        value={formatAmount(amount, intl)}
        type="title"
      />
    </Recap>
  )
}
DTermAccountsOperationsFormHeader.displayName = 'TermAccounts.Form.Header'
