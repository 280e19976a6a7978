/*
 * Runs the first step of an operation on a deposit: it loads the accounts, lets the customer pick
 * the current account on the other side, and turns the submitted form into an order. The deposit
 * in the route params serves to identify it and to give its currency, while its balance and flags
 * come from the store. That is what lets the status screen reopen this step with an old record.
 */
import { useIntl } from 'react-intl'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import AccountBanner from '@/ui/form/AccountBanner'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import ProgressHeader from '@/ui/screen/ProgressHeader'
import AccountPicker from '../AccountPicker'
import { getAccounts } from '../actions'
import { getAccountsOfType } from '../selectors'
import { useAccountChoice } from '../useAccountChoice'
import { useAccountsLoad } from '../useAccountsLoad'
import { orderTermOperation } from './orderTermOperation'
import TermOperationsForm, { sidesOf } from './TermOperationsForm'

export default function DTermAccountOperationsContainer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { goBack } = useNavigation()
  const { operationType, termAccount: opened } = useParams<'TermAccountsOperationsContainer'>()
  usePreload('TermAccountsOperationSummaryContainer', 'TermAccountsOperationStatusContainer')

  const deposits = useAppSelector(state => getAccountsOfType(state, 'term'))
  const termAccount = deposits.find(({ number }) => number === opened.number)
  // True without a balance, and also when the deposit is no longer listed. Either way the term
  // accounts are then requested again along with the current ones.
  const isOutOfDate = termAccount?.balance === undefined
  // Undefined for a deposit that has left the list, which leads to the "unavailable" message just
  // as a false flag does.
  const isAllowed = termAccount?.[operationType === 'reinforce' ? 'canReinforce' : 'canMobilize']

  const currentAccounts = useAppSelector(state => getAccountsOfType(state, 'current'))
  // Compares with the currency of the opened record, which is known even while the deposit is
  // missing from the store. The order is sent in the current account's currency, so the two must
  // agree.
  const choice = useAccountChoice(currentAccounts.filter(({ currency }) => currency === opened.currency))
  const currentAccount = choice.account
  const { load, empty } = useAccountsLoad(currentAccount, () =>
    Promise.all([dispatch(getAccounts('current')), isOutOfDate && dispatch(getAccounts('term'))]),
  )

  const sides = sidesOf[operationType]
  const titleId = `accounts.term.operations.${operationType}` as const
  return (
    <Preloader
      load={load}
      empty={
        isAllowed ? (
          empty
        ) : (
          <EmptyState titleId={titleId} messageId="accounts.term.operations.unavailable" icon="term-account" />
        )
      }
    >
      <ProgressHeader title={intl.formatMessage({ id: titleId })} step={1} maxSteps={2} onPressBack={goBack} />
      <TermOperationsForm
        operationType={operationType}
        currency={opened.currency}
        currentBalance={termAccount?.balance}
        banner={<AccountPicker side={sides.other} {...choice} />}
        subject={
          termAccount && (
            <AccountBanner caption={intl.formatMessage({ id: `app.${sides.own}` })} account={termAccount} last />
          )
        }
        onSubmit={({ amount, date }) =>
          termAccount &&
          currentAccount &&
          dispatch(orderTermOperation({ operationType, termAccount, currentAccount, amount, date }))
        }
      />
    </Preloader>
  )
}
