import { mockStore } from '@/mocks/mockStore'
import { getMenu, setSelectedMenu } from './actions'
import { getFlatMenus } from './selectors'

test('every entry, however deep, gets its address and is found by it', async () => {
  const term = { id: 'term-accounts', title: 'Term' }
  const reply = {
    'main-menu': [{ id: 'FOLDER50', title: 'Savings', items: [term] }],
    'footer-menu': [{ id: 'cards', title: 'Cards' }],
  }
  const { store } = mockStore({ replies: { 'GET app/menus': reply } })
  await store.dispatch(getMenu())
  expect(getFlatMenus(store.getState()).map(({ path }) => path)).toEqual([
    '/savings',
    '/savings/term-accounts',
    '/cards',
  ])

  store.dispatch(setSelectedMenu('/savings/term-accounts'))
  expect(store.getState().menuWeb.selected).toEqual({ ...term, path: '/savings/term-accounts', items: [] })
  store.dispatch(setSelectedMenu('/nowhere'))
  expect(store.getState().menuWeb.selected).toBeUndefined()
})
