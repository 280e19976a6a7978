/*
 * Shows how an operation on a card ended: a message, the details that suit the operation, and a
 * receipt if a permission is listed for it. All of it is read from the route's params, where
 * `operation` picks the wording, the rows and the permission.
 */
import { type IntlShape, useIntl } from 'react-intl'
import { type Permission, Permissions } from '@/api/Permissions'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import type { MessageId } from '@/i18n/messages'
import { popToTop } from '@/navigation/actions'
import { useNavigation, useParams } from '@/navigation/hooks'
import type { ParamsOf } from '@/navigation/routes'
import type { CardAction } from '@/utils/businessConstants'
import { formatAmount } from '@/utils/formatters'
import CardsStatusMessage from './CardsStatusMessage'

/** An operation that isn't listed has no receipt. */
const reportPermissions: Partial<Record<CardAction, Permission>> = {
  activate: Permissions.ReportActivateCard,
  cancel: Permissions.ReportCancelCard,
  'cash-advance': Permissions.ReportRequestCashAdvance,
  limit: Permissions.ReportUpdateCreditCardLimit,
  'payment-option': Permissions.ReportUpdatePaymentOption,
  payment: Permissions.ReportCardAccountPayment,
  recharge: Permissions.ReportChargePrePaidCard,
}

function statusDetails(result: ParamsOf<'CardsStatus'>, intl: IntlShape) {
  const row = (id: MessageId, value?: string | false) => ({ label: intl.formatMessage({ id }), value })
  // Compared with null and not tested for truth, so that an amount of 0 is still formatted. A
  // missing amount leaves the row with `false` as its value.
  const expenses = (amount?: number, currency?: string) =>
    row('cards.expenses', amount != null && formatAmount(amount, intl, currency))

  const operationNumber = row('cards.operationNumber', result.operationNumber)
  // Here 0 counts as no expenses: blocking then has no such row at all, whereas a recharge keeps
  // its row even without an amount. The currency also comes from a field of its own, not from
  // `currency`.
  const blocking = result.expensesAmount ? [expenses(result.expensesAmount, result.expensesCurrency)] : []
  const own: Partial<Record<CardAction, typeof blocking>> = {
    recharge: [
      operationNumber,
      row('cards.scheduleNumber', result.scheduleNumber),
      expenses(result.expenses, result.currency),
    ],
    'cash-advance': [operationNumber, expenses(result.expenseAmount, result.currency)],
    block: blocking,
    unblock: blocking,
  }
  // The card's number comes first for each operation. One without an entry in `own`, such as
  // `limit`, shows that row alone.
  return [row('cards.details.number', result.card.number), ...(own[result.operation] ?? [])]
}

/** Where every operation on a card ends. */
export default function DCardsStatus() {
  const intl = useIntl()
  const { dispatch } = useNavigation()
  const result = useParams<'CardsStatus'>()
  // The translated name serves twice: as the plain message, and as the word filled into the text
  // of `CardsStatusMessage`.
  const name = intl.formatMessage({ id: `cards.${result.operation}` })
  const permission = reportPermissions[result.operation]

  return (
    <StatusScreen
      message={name}
      messageComponent={<CardsStatusMessage status={result.status} operation={name} />}
      details={statusDetails(result, intl)}
      wayOut={{ title: intl.formatMessage({ id: 'cards.title' }), onPress: () => dispatch(popToTop('CardsDetails')) }}
      receipt={permission && { fileName: result.card.number, permissions: [permission] }}
    />
  )
}
