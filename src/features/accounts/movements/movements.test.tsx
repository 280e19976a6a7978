import { act, fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { logout } from '@/features/access/auth/logout'
import { setSelectedAccount } from '@/features/accounts/types'
import { errorResponse, noConnection, type Replies } from '@/mocks/cannedBank'
import { renderInApp } from '@/mocks/renderInApp'
import { press, settle } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'
import { getUserCategories } from '@/mocks/replies/categories'
import { getMovementDetails, getMovements } from '@/mocks/replies/movements'
import { loggedIn, savedProfile } from '@/mocks/samples'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import { raiseGlobalError, sessionTimedOut } from '@/reducers/errors'
import AccountMovementsContainer from './AccountMovementsContainer'
import { getMovementsIds } from './selectors'

const [salary, house] = accountsSample.current
const [deposit] = accountsSample.term
const [water, electricity, withdrawal] = getMovements.current
const listOf = ({ number }: { number: string }) => `GET accounts/${number}/movements`
const detailsRoute = `${listOf(salary)}/${water.id}`
const refused = errorResponse({ error: { code: 2351 } })
const unclassified = (amount: number) => ({ ...water, amount, category: null, subcategory: null })

const rows = () => screen.queryAllByTestId(/^movement-/).map(row => row.props.testID.replace('movement-', ''))

async function reachEnd() {
  await fireEvent(screen.getByTestId('movements'), 'endReached')
  await settle()
}

function held() {
  const { promise, resolve } = Promise.withResolvers()
  return { reply: () => promise, answer: (body: object) => Promise.resolve(resolve(body)).then(settle) }
}

type Options = {
  accountType?: 'current' | 'term'
  selected?: string
  /** Accounts that have come before, for another screen. */
  listed?: { number: string }[]
  permissions?: string[]
  hasSearch?: boolean
}

const everything = ['getAccounts', 'getMovements', 'getMovementDetails', 'mapCategory', 'reportMovementDetails']

async function open(
  given: Replies,
  { accountType = 'current', selected = '', listed = [], permissions = everything, hasSearch }: Options = {},
) {
  const movements = (
    <AccountMovementsContainer {...{ accountType, hasSearch }} empty={<Text>None</Text>} onBalancePress={() => {}} />
  )
  const navigator = createSwitchNavigator({ SampleMovements: { screen: () => movements } })
  const replies: Replies = {
    'GET accounts': accountsSample,
    'GET movements/categories': { categories: getUserCategories },
    [listOf(salary)]: { movements: [water] },
    [detailsRoute]: getMovementDetails.current,
    ...given,
  }
  const profile = savedProfile({}, { permissions })
  const accounts = {
    result: { [accountType]: listed.map(({ number }) => number) },
    entities: Object.fromEntries(listed.map(account => [account.number, account])),
    selectedAccount: { [accountType]: selected },
  }
  const state = { ...loggedIn(profile), accounts }
  const app = await renderInApp(<IndependentNavigator navigator={navigator} />, { state, replies })
  await settle()
  return { ...app, replies, routes: () => app.sent.map(({ route }) => route) }
}

describe('who has no right to list accounts', () => {
  const permissions = ['getCards']

  test('reads so once the bank refuses them', async () => {
    await open({ 'GET accounts': refused }, { permissions })
    expect(screen.getByText('You have no access to this information')).toBeOnTheScreen()
    expect(screen.queryByTestId('emptyStateLink')).toBeNull()
  })

  test('sees those that the bank sends all the same', async () => {
    await open({}, { permissions })
    expect(rows()).toEqual([water.id])
  })
})

const never = () => new Promise(() => {})
const { balance: _, ...outOfDate } = deposit

test.each<[string, Replies, Options, 'none' | 'auto']>([
  ['held deposits show at once', { 'GET accounts': never }, { accountType: 'term', listed: [deposit] }, 'none'],
  ['others show before their movements', { [listOf(deposit)]: never }, { accountType: 'term' }, 'none'],
  ['who has ordered waits', { 'GET accounts': never }, { accountType: 'term', listed: [outOfDate] }, 'auto'],
  ['current accounts are waited for', { 'GET accounts': never }, { listed: [salary] }, 'auto'],
])('%s', async (_, replies, options, pointerEvents) => {
  await open(replies, options)
  expect(screen.getByTestId('cover')).toHaveStyle({ pointerEvents })
})

describe('the list', () => {
  test('follows the accounts, stays covered until its first page, and adds each movement once', async () => {
    const page = held()
    const { store, sent, replies, routes } = await open({ [listOf(salary)]: page.reply })
    expect(routes()).toEqual(['GET movements/categories', 'GET accounts', listOf(salary)])
    expect(screen.getByTestId('cover')).toHaveStyle({ pointerEvents: 'auto' })

    await page.answer({ movements: [water, electricity], offset: 'a b' })
    expect(screen.getByTestId('cover')).toHaveStyle({ pointerEvents: 'none' })
    replies[listOf(salary)] = { movements: [electricity, withdrawal] }
    await reachEnd()
    await reachEnd()

    expect(sent.slice(2).map(({ query }) => query)).toEqual([{ limit: '20' }, { limit: '20', offset: 'a b' }])
    expect(rows()).toEqual([water.id, electricity.id, withdrawal.id])
    expect(getMovementsIds(store.getState(), 'current')).toEqual(rows())
  })

  test.each([
    { name: 'the bank has ended the session', reply: errorResponse({ error: { code: 2301 } }, 401) },
    { name: 'the customer has logged out', reply: accountsSample, leaves: true },
  ])('is not asked for once $name while the accounts loaded', async ({ reply, leaves }) => {
    const accounts = held()
    const { store, routes } = await open(
      { 'GET accounts': () => accounts.reply().then(() => reply), 'POST logout': {} },
      { listed: [salary] },
    )
    if (leaves) await act(async () => store.dispatch(logout()))
    await accounts.answer({})
    expect(routes()).toContain('GET accounts')
    expect(routes()).not.toContain(listOf(salary))
  })

  test('a failed first page is not "no movements", and an ended session is noticed', async () => {
    const { replies, actions } = await open({ [listOf(salary)]: refused })
    expect(screen.queryByText('There are no available movements')).toBeNull()

    replies[listOf(salary)] = { movements: [water], offset: 'next' }
    await press('retryList')
    replies[listOf(salary)] = errorResponse({ error: { code: 2301 } }, 401)
    await reachEnd()
    expect(rows()).toEqual([water.id])
    expect(actions).toContainEqual(expect.objectContaining({ type: sessionTimedOut.type }))
  })

  test('a filter reaches up to today, also when midnight passes over its panel and over the list', async () => {
    const { sent } = await open({}, { hasSearch: true })
    const dates = () => [sent.at(-1)?.query.initialDate, sent.at(-1)?.query.finalDate]
    const nextDay = () => jest.setSystemTime(Date.now() + 86_400_000)
    await press('search')
    nextDay()
    await press('Filter')
    expect(dates()).toEqual(['2026-03-20', '2026-06-18'])
    nextDay()
    await settle()
    expect(dates()).toEqual(['2026-03-21', '2026-06-19'])

    await press('search', 'startDate', 'day-2026-03-23', 'Filter')
    nextDay()
    await settle()
    expect(dates()).toEqual(['2026-03-23', '2026-06-20'])

    await press('resetFilter', 'search', 'endDate', 'day-2026-06-18', 'Filter')
    nextDay()
    await settle()
    expect(dates()).toEqual(['2026-03-22', '2026-06-18'])
  })

  test('who has no right to it reads so only once the bank refuses it, and can try again until then', async () => {
    const { replies } = await open({ [listOf(salary)]: noConnection }, { permissions: ['getAccounts'] })
    for (const reply of [errorResponse({ error: { code: 2351 } }, 500), refused]) {
      replies[listOf(salary)] = reply
      await press('retryList')
    }
    expect(screen.getByText('You have no access to this information')).toBeOnTheScreen()
    expect(screen.queryByTestId('retryList')).toBeNull()
  })

  test('an account chosen while a page is under way is loaded, and gets nothing of that page', async () => {
    const late = held()
    const { store, replies, routes } = await open({
      [listOf(salary)]: { movements: [water], offset: 'next' },
      [listOf(house)]: { movements: [withdrawal] },
    })
    replies[listOf(salary)] = late.reply
    await reachEnd()
    await act(() => store.dispatch(setSelectedAccount(house.number, 'current')))
    await settle()
    await late.answer({ movements: [electricity], offset: 'further' })
    await reachEnd()

    expect(rows()).toEqual([withdrawal.id])
    expect(routes().filter(route => route === listOf(house))).toHaveLength(1)
  })

  test('an account that has left the list gives way to the first', async () => {
    await open({}, { selected: 'closed' })
    const name = screen.getByTestId('middleHeaderAction')
    expect(name).toHaveTextContent(salary.name)
    // A screen reader would say so after the name.
    expect(name).not.toBeDisabled()
    expect(rows()).toEqual([water.id])
  })

  test('a type that we have no text for shows as it came', async () => {
    await open({ [listOf(salary)]: { movements: [{ ...water, type: 'constructor' }] } })
    expect(screen.getByTestId(`movement-${water.id}`)).toHaveTextContent(/^constructor.*- 32[.,]50$/)
  })

  test('a movement without an id is there to be read, and offers no details', async () => {
    await open({ [listOf(salary)]: { movements: [{ ...electricity, id: null }, water] } })
    expect(screen.getByText(electricity.description)).toBeOnTheScreen()
    const buttons = [electricity, water].map(({ description }) =>
      screen.queryByRole('button', { name: new RegExp(description) }),
    )
    expect(buttons).toEqual([null, screen.getByTestId(`movement-${water.id}`)])
  })
})

describe('the details', () => {
  test.each([
    { reply: { amount: -5, payee: 'Payee', fromTo: 'Own' }, shown: /PAYEEPayee/ },
    { reply: { amount: 0, payer: 'Payer', payee: 'Payee' }, shown: /PAYERPayer.*0[.,]00/ },
    {
      reply: { topup: { response: { token: 'T' } }, netvend: { response: { tokens: [{ token: '71' }] } } },
      shown: /TOKEN71View/,
    },
  ])('$reply shows $shown', async ({ reply, shown }) => {
    await open({ [detailsRoute]: { ...getMovementDetails.current, ...reply } })
    await press(`movement-${water.id}`)
    expect(screen.container).toHaveTextContent(shown)
  })

  test('a failure offers a new try; without a link the receipt stays, disabled', async () => {
    const { replies } = await open({ [detailsRoute]: refused })
    await press(`movement-${water.id}`)
    replies[detailsRoute] = { ...getMovementDetails.current, report: undefined }
    await press('retryList')
    expect(screen.getByTestId('showReport')).toBeDisabled()
  })

  test.each<[string, Options]>([
    ['without the permissions', { permissions: ['getAccounts'] }],
    ['for a deposit', { accountType: 'term' }],
  ])('%s there is neither receipt nor category', async (_, options) => {
    const page = { movements: [unclassified(5)] }
    const details = getMovementDetails.current
    await open({ [listOf(deposit)]: page, [`${listOf(deposit)}/${water.id}`]: details }, options)
    await press(`movement-${water.id}`)
    expect(screen.getByText(details.fromTo)).toBeOnTheScreen()
    expect(screen.queryByTestId(/^(showReport|category)$/)).toBeNull()
  })
})

describe('the category', () => {
  test.each([
    { amount: -1, subcategory: 'Road tax', offered: 'Food' },
    { amount: 0, subcategory: 'Road tax', offered: 'Salary and pensions' },
    { amount: 0.01, subcategory: 'Interest and dividends', offered: 'Salary and pensions' },
  ])(
    'of an unclassified $amount is $subcategory, also when the categories come last',
    async ({ amount, subcategory, offered }) => {
      const categories = held()
      await open({
        'GET movements/categories': categories.reply,
        [listOf(salary)]: { movements: [unclassified(amount)] },
      })
      await categories.answer({ categories: getUserCategories })
      await press(`movement-${water.id}`)
      expect(screen.getByTestId('category')).toHaveTextContent(subcategory)
      await press('category')
      expect(screen.getByTestId(offered)).toBeOnTheScreen()
    },
  )

  test('stays when the bank refuses another, which can be chosen again', async () => {
    const { replies, actions } = await open({ 'PUT movements/categorization': refused })
    await press(`movement-${water.id}`)
    await press('category')
    await press('Gifts')
    expect(screen.getByTestId('Other')).toBeChecked()
    expect(actions).toContainEqual(expect.objectContaining({ type: raiseGlobalError.type }))

    replies['PUT movements/categorization'] = {}
    await press('Gifts')
    expect(screen.getByTestId('category')).toHaveTextContent('Gifts')
    expect(screen.queryByTestId('Gifts')).toBeNull()
  })
})
