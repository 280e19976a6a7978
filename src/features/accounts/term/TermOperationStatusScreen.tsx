/*
 * Shows the outcome of a deposit operation, with the params of the order and the bank's result
 * merged into one set. From here the customer goes to the movements or starts the same operation
 * again. The second way passes on the record from the order, whose balance may be out of date by
 * now, and relies on the form to find the present one by number.
 */
import { useIntl } from 'react-intl'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import { reset } from '@/navigation/actions'
import { useNavigation, useParams } from '@/navigation/hooks'
import { formatAmount } from '@/utils/formatters'

export default function DTermAccountsOperationsStatusContainer() {
  const intl = useIntl()
  const { dispatch } = useNavigation()
  const { operationType, accountType, termAccount, accountCredited, interestCredited } =
    useParams<'TermAccountsOperationStatusContainer'>()

  // These rows are used when the result names a credited account. Interest is compared with null,
  // so that an interest of 0 is still formatted and shown.
  const credited = [
    { label: intl.formatMessage({ id: 'accounts.term.operations.status.accountCredited' }), value: accountCredited },
    {
      label: intl.formatMessage({ id: 'accounts.term.operations.status.interestCredited' }),
      value: interestCredited != null && formatAmount(interestCredited, intl, termAccount.currency),
    },
  ]

  return (
    <StatusScreen
      message={intl.formatMessage({ id: `accounts.term.operations.${operationType}` })}
      details={accountCredited ? credited : []}
      wayOut={{
        title: intl.formatMessage({ id: 'transfers.status.showMovements' }),
        position: 'right',
        onPress: () => dispatch(reset('TermAccounts', [{ routeName: 'TermAccountsMovements' }])),
      }}
      onward={{
        title: intl.formatMessage({ id: `accounts.term.${operationType}` }),
        to: { routeName: 'TermAccountsOperations', params: { operationType, accountType, termAccount } },
      }}
    />
  )
}
