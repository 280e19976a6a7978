import { act, fireEvent, screen } from '@testing-library/react-native'
import type { Permission } from '@/api/Permissions'
import { askToConfirm, errorResponse, noConnection, type Replies, type SentRequest } from '@/mocks/cannedBank'
import { fill, press, renderScreens, settle } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'
import { checksInformations, getChecks, getChecksRequest } from '@/mocks/replies/checks'
import { loggedIn, savedProfile } from '@/mocks/samples'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { Checks } from './Checks'

const [salary, house] = accountsSample.current
const [lot, stolen] = getChecks
const refused = errorResponse({ error: { code: 2310 } })
const all: Permission[] = ['getAccounts', 'checksDetails', 'requestChecks', 'cancelChecks', 'reportCancelChecks']

const listOf = ({ number }: { number: string }) => `GET checks/${number}`
const offerOf = (account: { number: string }) => `${listOf(account)}/informations`
const accounts = ({ query }: SentRequest) => (query.type === 'current' ? { current: [salary] } : { escrow: [house] })

async function open(replies: Replies = {}, permissions: string[] = all) {
  const app = await renderScreens(createStackNavigator({ Checks: { screen: Checks } }), {
    state: loggedIn(savedProfile({}, { permissions })),
    replies: {
      'GET accounts': accounts,
      [offerOf(salary)]: checksInformations,
      [listOf(salary)]: { checks: getChecks },
      ...replies,
    },
  })
  await settle()
  return { ...app, order: () => JSON.stringify(app.sent.find(({ route }) => route.endsWith('/request'))?.body) }
}

const rows = () => screen.queryAllByTestId(/^check-/).map(({ props }) => props.testID.replace('check-', ''))
const nextAccount = () => press('next')

describe('the list', () => {
  test('follows the accounts and the offer, also when the offer is refused, and can hide what is blocked', async () => {
    const offer = Promise.withResolvers()
    const { sent } = await open({ [offerOf(salary)]: () => offer.promise.then(refused) })
    expect(sent.map(({ route }) => route)).not.toContain(listOf(salary))
    await act(async () => offer.resolve(undefined))
    await settle()

    expect(sent.at(-1)).toMatchObject({ route: listOf(salary) })
    expect(sent.at(-1)?.query).toEqual({ limit: '20' })
    expect(screen.queryByTestId('issueChecks')).toBeNull()
    expect(screen.getByTestId(`check-${lot.id}`)).toHaveTextContent('LotValidity100001 - 10000603-04-2019')
    await press('showBlocked')
    expect(rows()).toEqual(getChecks.filter(({ blocked }) => !blocked).map(({ id }) => id))
  })

  test("an account whose requests fail shows neither the other's cheques nor its offer, and isn't called empty", async () => {
    await open({ [offerOf(house)]: refused, [listOf(house)]: refused })
    expect(screen.getByTestId('issueChecks')).toBeOnTheScreen()
    await nextAccount()
    expect(rows()).toEqual([])
    expect(screen.queryByTestId('issueChecks')).toBeNull()
    expect(screen.getByTestId('retryList')).toBeOnTheScreen()
  })

  test('says so when all that it has is blocked and hidden', async () => {
    await open({ [listOf(salary)]: { checks: [stolen] } })
    await press('showBlocked')
    expect(screen.getByText('There are no available checks')).toBeOnTheScreen()
    await press('showBlocked')
    expect(rows()).toEqual([stolen.id])
  })

  test('leaves out an entry that names no cheque', async () => {
    const checks = [{ ...lot, id: 'a', number: null }, { ...lot, id: 'b', number: [] }, null, stolen]
    await open({ [listOf(salary)]: { checks } })
    expect(rows()).toEqual([stolen.id])
  })

  test('comes page by page, each asked for by the cursor of the one before', async () => {
    const pages = ({ query }: SentRequest) => (query.offset ? { checks: [stolen] } : { checks: [lot], offset: 'b' })
    const { sent } = await open({ [listOf(salary)]: pages })
    for (const _ of [1, 2]) {
      await fireEvent(screen.getByTestId('checks'), 'endReached')
      await settle()
    }
    expect(rows()).toEqual([lot.id, stolen.id])
    const queries = sent.filter(({ route }) => route === listOf(salary)).map(({ query }) => query)
    expect(queries).toEqual([{ limit: '20' }, { limit: '20', offset: 'b' }])
  })

  test('without a current account takes the first that there is', async () => {
    await open({ 'GET accounts': { escrow: [house] }, [listOf(house)]: { checks: [stolen] } })
    expect(rows()).toEqual([stolen.id])
  })

  test.each([
    { name: 'no account', reply: {}, text: 'Checks query is currently unavailable', retries: 0 },
    { name: 'refused accounts', reply: refused, text: 'Checks query is currently unavailable', retries: 1 },
    {
      name: 'no right to accounts',
      reply: refused,
      may: ['checksDetails'],
      text: 'You have no access to this information',
      retries: 0,
    },
  ])('is unavailable with $name', async ({ reply, may, text, retries }) => {
    const { sent } = await open({ 'GET accounts': reply }, may)
    expect(screen.getByText(text)).toBeOnTheScreen()
    expect(screen.queryAllByTestId('emptyStateLink')).toHaveLength(retries)
    expect(sent.map(({ query }) => query.type)).toEqual(['current', 'escrow'])
  })
})

describe('a cancellation', () => {
  async function giveMotive(motive: string) {
    await fill({ alertInput: motive })
    await press('alertAccept')
  }

  test('of one cheque of a lot needs a motive, and names the account that the lot was loaded for', async () => {
    const { order } = await open({ [listOf(house)]: { checks: [lot] }, 'DELETE checks/request': askToConfirm() })
    await nextAccount()
    await press(`check-${lot.id}`)
    await fireEvent.press(screen.getByRole('button', { name: 'Cancel check 100003' }))
    await settle()
    await giveMotive('')
    expect(order()).toBeUndefined()
    await giveMotive('Lost')

    expect(order()).toBe(
      `{"motive":"Lost","accountNumber":"${house.number}","currency":"EUR","firstCheck":"100003","lastCheck":"100003"}`,
    )
    expect(screen.getByTestId('summary', { includeHiddenElements: true })).toHaveTextContent(
      `${house.number}${house.name}EURCHECK TYPECheque cruzadoCHECK NUMBER100003CANCELATION MOTIVELostConfirm`,
    )
  })

  test('whose reply was lost leaves a new try where the list then fails to load', async () => {
    let list: unknown = { checks: getChecks }
    await open({
      [listOf(salary)]: () => list,
      'DELETE checks/request': () => {
        list = refused
        return noConnection
      },
    })
    await press(`check-${lot.id}`, 'cancelChecks')
    await giveMotive('Lost')
    list = { checks: [{ ...lot, blocked: true }] }
    await press('retryList')
    expect(rows()).toEqual([lot.id])
  })

  test.each<[string, string, Permission[]]>([
    ['of a blocked entry', stolen.id, all],
    ['without the permission', lot.id, ['requestChecks']],
  ])('is not offered %s', async (_, id, permissions) => {
    await open({}, permissions)
    await press(`check-${id}`)
    expect(screen.getByTestId('modalClose')).toBeOnTheScreen()
    expect(screen.queryAllByTestId(/^cancel(Checks|Single)$/)).toEqual([])
  })
})

describe('a request', () => {
  test("sends the type's code and the branch's name, and sums up the charges", async () => {
    const expenses = { ...getChecksRequest, otherExpenses: [{ description: 'Postage', value: 2.5 }] }
    const { order } = await open({ 'POST checks/request': askToConfirm({ expenses }) })
    for (const id of ['issueChecks', 'Módulo de 3 cheques', 'checksCounter', 'checksCounter-1']) await press(id)
    for (const id of ['checksBranch', 'checksBranch-1', 'continue']) await press(id)

    expect(order()).toBe(
      `{"accountNumber":"${salary.number}","currency":"EUR","batchQuantity":5,"checkType":"A1","deliveryBranch":"Agência da Ribeira","deliveryType":"B"}`,
    )
    expect(screen.getByTestId('summary', { includeHiddenElements: true })).toHaveTextContent(
      /TYPEA1LOTS5.*da Ribeira.*PRICING0[.,]12TOTAL TAXES1[.,]00.*POSTAGE2[.,]50/,
    )
  })

  test('offers only what can be ordered, and bears with what the bank left nameless', async () => {
    const { order } = await open({
      'GET accounts': ({ query }: SentRequest) =>
        query.type === 'current' ? { current: [{ ...salary, name: null }] } : {},
      [offerOf(salary)]: {
        checkTypes: [
          { type: null, description: 'Lost' },
          { type: 'AV', description: null, amount: null },
        ],
        branches: [
          { code: '1', name: null },
          { code: null, name: 'Baixa' },
        ],
      },
      'POST checks/request': askToConfirm({ expenses: { otherExpenses: [{ description: null, value: 2.5 }, null] } }),
    })
    await press('issueChecks')
    expect(screen.getByText('AV')).toBeOnTheScreen()
    expect(screen.queryByText(/null|undefined|per lot/, { includeHiddenElements: true })).toBeNull()
    await press('continue')
    expect(order()).toContain('"checkType":"AV","deliveryBranch":"Baixa"')
    expect(screen.getByTestId('summary', { includeHiddenElements: true })).toHaveTextContent(/-2[.,]50Confirm$/)
  })

  test('is not told as a cancellation when its reply names cheques', async () => {
    const reply = { checkNumber: lot.number }
    const { store } = await open({ 'POST checks/request': reply })
    for (const id of ['issueChecks', 'continue']) await press(id)
    expect(screen.getByTestId('statusResult')).toHaveTextContent(/^Checks request/)
    expect(store.getState().checks.status).toEqual(reply)
  })

  test('whose reply was lost shows what the account holds now', async () => {
    let balance = 900
    await open({
      'GET accounts': ({ query }: SentRequest) =>
        query.type === 'escrow' ? {} : { current: [{ ...salary, balance }] },
      'POST checks/request': () => {
        balance = 800
        return noConnection
      },
    })
    await press('issueChecks')
    expect(screen.getByText('900.00')).toBeOnTheScreen()
    await press('continue')
    expect(screen.getByText('800.00')).toBeOnTheScreen()
  })

  test("can't be continued without a branch", async () => {
    await open({ [offerOf(salary)]: { ...checksInformations, branches: null } })
    await press('issueChecks')
    expect(screen.getByText('-')).toBeOnTheScreen()
    expect(screen.getByTestId('continue')).toBeDisabled()
  })
})
