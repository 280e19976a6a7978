/*
 * Shows an account's expenses or income by category for one month, with a chart, a list and a
 * modal with the history over several months. The chosen account and period decide what is loaded;
 * the results go through the store and come back by selectors, which are asked for the same
 * account and dates. This component owns the period, the side and the state of the modal, and
 * hands them down with their setters. The accounts must load first, since the other two loads do
 * nothing without an account.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { useIsBarredFromAccounts } from '@/features/access/session/rights'
import AccountPicker from '@/features/accounts/AccountPicker'
import { getAccounts } from '@/features/accounts/actions'
import { getUserCategories } from '@/features/accounts/categories/actions'
import { getAccountsOfType } from '@/features/accounts/selectors'
import { useAccountChoice } from '@/features/accounts/useAccountChoice'
import { useOpeningAccount } from '@/features/accounts/useOpeningAccount'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useTheme } from '@/theme/Provider'
import ListFailure from '@/ui/lists/ListFailure'
import TabView from '@/ui/lists/TabView'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import { outcomeOf, useLoad } from '@/ui/screen/useLoad'
import { getAccountCategoriesExpenses, getAccountsExpensesByTime } from './actions'
import DExpenseManagementChart from './ExpenseManagementChart'
import ExpenseManagementHeader from './ExpenseManagementHeader'
import DExpenseManagementList from './ExpenseManagementList'
import DExpenseManagementModal, { allCategories } from './ExpenseManagementModal'
import { sideOf } from './figures'
import { monthCount, monthHeaders, periodAt, startingPeriod } from './months'
import { getFigures, getHistory } from './selectors'

export default function DExpenseManagement() {
  const intl = useIntl()
  const theme = useTheme()
  const dispatch = useAppDispatch()
  const accounts = useAppSelector(state => getAccountsOfType(state, 'current'))
  const { account, onChange } = useAccountChoice(accounts, useOpeningAccount())
  // An index of a month, turned into dates by periodAt. The tabs and the chart's arrows both set
  // it, so they can't drift apart.
  const [period, setPeriod] = useState(startingPeriod)
  const [isIncome, setIsIncome] = useState(false)
  const [isHistoryOpen, setHistoryOpen] = useState(false)
  const [historyCategoryId, setHistoryCategoryId] = useState(allCategories)

  const accountNumber = account?.number
  const { start, end } = periodAt(period)
  // Undefined while there is no account. The figures are selected by the same account and dates
  // with which they are requested below.
  const range = account && { accountNumber: account.number, initialDate: start, finalDate: end }

  const isBarred = useIsBarredFromAccounts('current')
  const load = useLoad(() => {
    // The catalogue only fills the history's choice of categories, which can do without.
    const catalogue = Promise.allSettled([dispatch(getUserCategories())])
    // Both requests are already under way here. The catalogue's promise never rejects, so this one
    // fails only when the accounts do, though it waits for both.
    return Promise.all([catalogue, dispatch(getAccounts('current'))])
  })
  // The key names the account and the month's start. The end needs no place in it, because
  // periodAt gives both dates from the same period.
  const figuresLoad = useLoad(
    () => account && dispatch(getAccountCategoriesExpenses(account.number, start, end)),
    `${accountNumber} ${start}`,
  )
  // The history covers monthCount months whatever month is on show, so its key is the account
  // alone and changing the month asks for nothing new.
  const historyLoad = useLoad(
    () => account && dispatch(getAccountsExpensesByTime(account.number, monthCount)),
    accountNumber,
  )
  const figures = useAppSelector(state => getFigures(state, range))
  const history = useAppSelector(state => getHistory(state, accountNumber))
  const side = sideOf(figures, isIncome)
  // Whether the history is empty goes into the outcome here, whereas the figures below pass false.
  // The result decides both whether the modal may open without data and whether it offers a retry.
  const hasHistoryFailed = outcomeOf(historyLoad, history.length === 0) === 'failed'

  // The chart calls this with the selected slice's category, or with undefined when none is
  // selected, which the default turns into allCategories.
  function openHistory(categoryId = allCategories) {
    setHistoryCategoryId(categoryId)
    // With no history and no failure, for instance while it is still loading, the modal stays
    // closed and the press has no visible effect. After a failure it opens empty, so that the
    // customer can reach the retry.
    setHistoryOpen(history.length > 0 || hasHistoryFailed)
  }

  // A failure of the figures replaces just the chart and the list inside the tabs; the account
  // picker and the months stay usable. The chart's subject holds the account, the month and the
  // side, so a change of any of them drops the selected slice.
  return (
    <Preloader
      load={{ ...load, isBarred }}
      empty={
        !account && <EmptyState titleId="expenses.title" messageId="empty.accounts.current" icon="personal-finances" />
      }
    >
      <View style={[styles.fill, { backgroundColor: theme.color('common', 'white') }]}>
        <ExpenseManagementHeader title={intl.formatMessage({ id: 'expenses.title' })} />
        <AccountPicker accounts={accounts} account={account} onChange={onChange} />
        <TabView headers={monthHeaders(intl)} position={period} onChange={setPeriod}>
          {outcomeOf(figuresLoad, false) === 'failed' ? (
            <ListFailure load={figuresLoad} />
          ) : (
            <>
              <DExpenseManagementChart
                subject={`${accountNumber} ${start} ${isIncome}`}
                side={side}
                currentPeriod={period}
                setCurrentPeriod={setPeriod}
                isIncome={isIncome}
                setIsIncome={setIsIncome}
                onTotalPress={openHistory}
              />
              <DExpenseManagementList expenses={side.categories} />
            </>
          )}
        </TabView>
        <DExpenseManagementModal
          data={history}
          onRetry={hasHistoryFailed ? historyLoad.reload : undefined}
          isModalVisible={isHistoryOpen}
          onModalClose={() => setHistoryOpen(false)}
          isIncome={isIncome}
          selectedCategoryId={historyCategoryId}
          onCategoryPress={setHistoryCategoryId}
        />
      </View>
    </Preloader>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
