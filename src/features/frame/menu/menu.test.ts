import type { MenuItem } from '@/api/records/menus'
import type { AccountInputType } from '@/api/records/users'
import { mockStore } from '@/mocks/mockStore'
import { loggedIn, loginOutcome, savedProfile } from '@/mocks/samples'
import { menus, openMenuItem } from './actions'
import { getDashboardEntries, getDrawerRows } from './selectors'

const entries = (...ids: string[]): MenuItem[] => ids.map(id => ({ id, title: id }))
const folder = (id: string, ...ids: string[]): MenuItem => ({ id, title: id, items: entries(...ids) })

async function load(reply: object, permissions: string[] = [], inputTypes?: AccountInputType[]) {
  const state = loggedIn(savedProfile({}, { permissions, inputTypes }))
  const { store } = mockStore({ state, replies: { 'GET app/menus': reply } })
  await store.dispatch(menus())
  return {
    store,
    menu: store.getState().menu,
    dashboard: getDashboardEntries(store.getState()).map(({ id }) => id),
    drawer: (routeName = 'Dashboard') =>
      getDrawerRows(store.getState(), routeName)
        .flatMap(row => [row, ...((row.isOpen || row.isSelected) && row.items ? row.items : [])])
        .map(({ id, isSelected }) => id + (isSelected ? '*' : '')),
  }
}

// @ts-expect-error No type of the application's own.
const unknownType: AccountInputType = { typeInput: 'CURRENT' }
const accounts = ['current-accounts', 'term-accounts', 'credit-accounts']

type Case = { name: string; offered: string[]; holds: string; types?: AccountInputType[]; shown: string[] }

// biome-ignore format: a table, one case to a line
test.each<Case>([
  { name: 'accounts without input types', offered: accounts, holds: 'getAccounts', shown: accounts },
  { name: 'accounts of no type at all', offered: accounts, holds: 'getAccounts', types: [], shown: [] },
  { name: 'accounts of no named type', offered: accounts, holds: 'getAccounts', types: [{ includeClosedAccounts: false }], shown: accounts },
  { name: 'accounts of types that nobody knows', offered: accounts, holds: 'getAccounts', types: [unknownType], shown: accounts },
  { name: 'a type without the permission', offered: accounts, holds: '', types: [{ type: 'term' }], shown: [] },
  { name: '`typeInput` only where `type` is missing', offered: accounts, holds: 'getAccounts', types: [{ type: 'current', typeInput: 'credit' }, { typeInput: 'term' }], shown: ['current-accounts', 'term-accounts'] },
  { name: 'services without the lists of phones', offered: ['service-payments'], holds: 'getServiceEntities payService', shown: [] },
  { name: 'all but one', offered: ['checks'], holds: 'getChecks', shown: [] },
  { name: 'all, and one of several', offered: ['transfers'], holds: 'identifyTransferType nationalBankTransfer', shown: ['transfers'] },
  { name: 'all, but none of several', offered: ['transfers'], holds: 'identifyTransferType', shown: [] },
  { name: 'one of several, but not all', offered: ['transfers'], holds: 'nationalBankTransfer', shown: [] },
  { name: 'one pair in full', offered: ['payments-frequent-operations'], holds: 'frequentTaxesPayments listFrequentTransfersTaxes', shown: ['payments-frequent-operations'] },
  { name: 'halves of two pairs', offered: ['payments-frequent-operations'], holds: 'frequentTaxesPayments getServiceEntities', shown: [] },
  { name: 'ids that lead nowhere', offered: ['lottery', 'constructor'], holds: '', shown: [] },
])('permissions: $name', async ({ offered, holds, types, shown }) => {
  const list = entries(...offered)
  const { drawer, dashboard } = await load({ 'main-menu': list, 'dashboard-menu': list }, holds.split(' '), types)
  expect({ drawer: drawer(), dashboard }).toEqual({ drawer: shown, dashboard: shown })
})

test('a folder keeps its allowed children or goes; the footer and the settings are not filtered', async () => {
  const { menu } = await load(
    {
      'main-menu': [
        folder('FOLDER1', 'cards'),
        folder('FOLDER2', 'patrimony', 'checks', 'exchange-rate'),
        folder('FOLDER3'),
      ],
      'footer-menu': entries('cards', 'terms'),
    },
    ['getExchangeRates', 'getIntegratedPosition'],
  )
  expect(menu['main-menu'].result).toEqual(['FOLDER2'])
  expect(menu['main-menu'].entities['main-menu-items']?.FOLDER2?.items).toEqual(['patrimony', 'exchange-rate'])
  expect(menu['footer-menu'].result).toEqual(['cards', 'terms'])
  expect(menu['settings-menu']).toEqual({ entities: {}, result: [] })
})

test('a null costs no more than the entry or the member in whose place it stands', async () => {
  const plain = { id: 'exchange-rate', title: null, state: null, items: null }
  const { menu, dashboard } = await load(
    {
      'main-menu': [null, plain, { id: 'FOLDER1', title: 'Folder', items: [null, ...entries('patrimony')] }],
      'dashboard-menu': [plain, null],
      'footer-menu': null,
    },
    ['getExchangeRates', 'getIntegratedPosition'],
  )
  expect(menu['main-menu'].entities['main-menu-items']).toEqual({
    'exchange-rate': { id: 'exchange-rate', title: 'exchange-rate' },
    FOLDER1: { id: 'FOLDER1', title: 'Folder', items: ['patrimony'] },
    patrimony: { id: 'patrimony', title: 'patrimony' },
  })
  expect(dashboard).toEqual(['exchange-rate'])
})

describe('the grouped payments', () => {
  const grouped = 'angola-payments'
  const [service, phone, phoneAccount] = ['service-payments', 'phone-payments', 'phone-account-payments'] as const
  const services = ['getServiceEntities', 'getChargePhoneAccountEntities', 'getPhoneChargesEntities', 'payService']
  const phones = [
    ...['getPhoneChargesPaymentValues', 'phoneCharges'],
    ...['getChargePhoneAccountPaymentValues', 'chargePhoneAccount'],
  ]
  const all = [...services, ...phones]

  // biome-ignore format: a table, one case to a line
  test.each([
    { name: 'the kinds that their folder lacks', main: [folder('F', grouped, service)], holds: all, tabs: [phone, phoneAccount] },
    { name: 'also those that may not be paid alone', main: [folder('F', grouped, service, phone, phoneAccount)], holds: services, tabs: [phone, phoneAccount] },
    { name: 'also those that another place shows', main: [folder('F', grouped, phone), ...entries(service)], holds: all, tabs: [service, phoneAccount] },
    { name: 'outside a folder, the kinds that the whole menu lacks', main: [...entries(grouped), folder('F', service)], holds: all, tabs: [phone, phoneAccount] },
    { name: 'the same on the dashboard alone', main: [folder('F', service)], holds: all, tabs: [phone, phoneAccount] },
  ])('offer $name', async ({ main, holds, tabs }) => {
    const { menu, dashboard } = await load({ 'main-menu': main, 'dashboard-menu': entries(grouped) }, holds)
    expect(menu[grouped]?.result).toEqual(tabs)
    expect(menu['main-menu'].result).toEqual(main.map(({ id }) => id))
    expect(dashboard).toEqual([grouped])
  })

  test.each([
    { name: 'its folder', main: [folder('F', grouped, service, phone, phoneAccount)] },
    { name: 'the rest of the menu', main: [...entries(grouped, service), folder('F', phone, phoneAccount)] },
  ])('leave both menus where $name shows every kind', async ({ main }) => {
    const { menu, dashboard } = await load({ 'main-menu': main, 'dashboard-menu': entries(grouped, service) }, all)
    expect(menu[grouped]).toBeUndefined()
    expect(JSON.stringify(menu['main-menu'])).not.toContain(grouped)
    expect(dashboard).toEqual([service])
  })
})

test('one folder is open by choice, and the one that holds the screen on show is open anyway', async () => {
  const { store, drawer } = await load({ 'main-menu': [folder('FOLDER1', 'cards'), folder('FOLDER2', 'checks')] }, [
    'getCards',
    'getCardsDetails',
    'getChecks',
    'requestChecks',
  ])
  store.dispatch(openMenuItem('FOLDER1'))
  expect(drawer()).toEqual(['FOLDER1', 'cards', 'FOLDER2'])
  store.dispatch(openMenuItem('FOLDER2'))
  expect(drawer()).toEqual(['FOLDER1', 'FOLDER2', 'checks'])
  expect(drawer('CardsContainer')).toEqual(['FOLDER1*', 'cards*', 'FOLDER2', 'checks'])
  store.dispatch(openMenuItem('FOLDER2'))
  expect(drawer()).toEqual(['FOLDER1', 'FOLDER2'])
})

test('a login leaves nothing of the menu before it in the drawer while its own is awaited', async () => {
  const { store, drawer } = await load({ 'main-menu': entries('exchange-rate') }, ['getExchangeRates'])
  expect(drawer()).toEqual(['exchange-rate'])
  store.dispatch(loginOutcome({ username: 'rui' }))
  expect(drawer()).toEqual([])
})
