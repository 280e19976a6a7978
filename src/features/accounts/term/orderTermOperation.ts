/*
 * Turns the choices made in the form into the action that sends the order to the bank. The
 * operation decides which account is debited and which credited, and the same params go to the
 * summary and the status route.
 */
import type { DebitAccount } from '@/features/accounts/types'
import { mobilizeTermAccount, reinforceTermAccount } from '../actions'
import type { TermOrder } from './params'

type Choices = Pick<TermOrder, 'operationType' | 'termAccount' | 'amount' | 'date'> & { currentAccount: DebitAccount }

/** The order that moves money between a current account and a deposit, one way or the other. */
export function orderTermOperation({ currentAccount, ...choices }: Choices) {
  // `currentAccount` is left out of `choices` on purpose: the params name it as source or
  // destination instead.
  const { operationType, termAccount, amount, date } = choices
  const ends = { reinforce: [currentAccount, termAccount], mobilize: [termAccount, currentAccount] } as const
  const [from, to] = ends[operationType]
  const params: TermOrder = { ...choices, accountType: 'term', account: from, destinationAccount: to.number }
  const routes = {
    summary: { routeName: 'TermAccountsOperationSummaryContainer', params },
    status: { routeName: 'TermAccountsOperationStatusContainer', params },
  } as const
  const body = { currency: currentAccount.currency, date, amount }

  // Wrapped in functions so that just the chosen action is created.
  const orders = {
    reinforce: () =>
      reinforceTermAccount(termAccount.number, { ...body, accountToDebit: currentAccount.number }, routes),
    mobilize: () =>
      mobilizeTermAccount(termAccount.number, { ...body, accountToCredit: currentAccount.number }, routes),
  }
  return orders[operationType]()
}
