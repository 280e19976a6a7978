/*
 * Pays off a credit card from one of the user's current accounts, in two steps with the summary as
 * the second. The accounts come from the store, and the chosen one is shared by the picker, the
 * loading state and the order. The form waits inside `Preloader`, which receives the state of the
 * accounts' loading. On submit, the amount, both account numbers and the routes that follow go out
 * in one action.
 */
import { useIntl } from 'react-intl'
import { object } from 'yup'
import AccountPicker from '@/features/accounts/AccountPicker'
import { getAccountsOfType } from '@/features/accounts/selectors'
import { useAccountChoice } from '@/features/accounts/useAccountChoice'
import { useAccountsLoad } from '@/features/accounts/useAccountsLoad'
import { useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import Banner from '@/ui/base/Banner'
import InputAmountField from '@/ui/form/InputAmountField'
import Step from '@/ui/form/Step'
import Preloader from '@/ui/screen/Preloader'
import { formatAmount } from '@/utils/formatters'
import { cardAccountPayment } from '../actions'
import { anyAmountRule } from '../operations/anyAmountRule'
import CardBanner from '../operations/CardBanner'
import OperationRows from '../operations/OperationRows'
import { orderRoutes } from '../operations/operationRoutes'

export default function DCardsPaymentStepOne() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { card, operation, currency } = useParams<'CardsPaymentStepOne'>()
  const { creditAccountCardNumber } = card
  // The choice is held here and not in the picker, because `order` needs the account as well; the
  // whole object is spread into `AccountPicker` further down.
  const source = useAccountChoice(useAppSelector(state => getAccountsOfType(state, 'current')))
  const { account } = source
  const accountsLoad = useAccountsLoad(account)
  usePreload('CardsPaymentSummary')

  function order(amount: number) {
    // Nothing is sent unless there is both an account to pay from and a card account to pay to.
    if (!account || !creditAccountCardNumber) return
    // The summary gets the whole account to show, whereas the request below needs just its number.
    const routes = orderRoutes(card, operation, { routeName: 'CardsPaymentSummary', params: { card, account, amount } })
    return dispatch(cardAccountPayment(card.number, creditAccountCardNumber, account.number, amount, routes))
  }

  // Taken from the card in the route parameters; the summary reads its own figure from the store.
  const used = formatAmount(card.details?.usedBalance, intl)
  return (
    <Preloader {...accountsLoad}>
      <Step
        title={intl.formatMessage({ id: 'cards.operations.payment' })}
        step={1}
        maxSteps={2}
        initialValues={{ amount: '' }}
        validationSchema={object({ amount: anyAmountRule(intl) })}
        disableSubmit={!creditAccountCardNumber}
        onSubmit={({ amount }) => order(Number(amount))}
      >
        <CardBanner card={card} />
        <Banner>
          <OperationRows rows={[[{ labelId: 'cards.credit.used', value: used }]]} />
        </Banner>
        <AccountPicker {...source} />
        <InputAmountField name="amount" caption={intl.formatMessage({ id: 'transfers.input' })} currency={currency} />
      </Step>
    </Preloader>
  )
}
