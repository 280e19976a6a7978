/*
 * Follows navigation through the state alone, with nothing drawn. Each case gets a new store with
 * the root router, dispatches route names in order and looks at the names of the routes that are
 * then active.
 */
import { mockStore } from '@/mocks/mockStore'
import { navigate } from '@/navigation/actions'
import { getActiveRoutes } from '@/navigation/getCurrentRoute'
import { menuRoutes } from '@/utils/constants'
import { landingRoutes } from './OperationsNavigator'
import { DRootRouter } from './RootRouter'

/**
 * The names come from the outermost route to the innermost, so the last one is the screen in view.
 */
function routesAfter(...names: string[]) {
  const { store } = mockStore({ navigator: DRootRouter })
  for (const name of names) store.dispatch(navigate(name))
  return getActiveRoutes(store.getState().nav).map(({ routeName }) => routeName)
}

// The bill payments of other editions.
const unregistered = ['PaymentsNetVend', 'PaymentsTopup', 'PaymentsDstv']
const targets = Object.values(menuRoutes).filter(name => !unregistered.includes(name))

test.each(['Dashboard', 'TermAccounts', 'TaxesPayments'])(
  'from %s every menu entry leads to a private screen that shows the tab bar',
  from => {
    // Collects the targets that fail, so that a failure names them.
    const astray = targets.filter(target => {
      const routes = routesAfter('Private', from, target)
      const showsTabBar = !routes.includes('More') || landingRoutes.includes(routes.at(-1) ?? '')
      return !(routes.includes('Private') && routes.includes(target) && showsTabBar)
    })
    expect(astray).toEqual([])
  },
)

test.each(['Home', 'AuthUserPwd', 'Contacts', 'Maps'])('from %s the public pages stay public', from => {
  // Index 0 is `App` and index 1 the area, which must not turn into `Private`.
  const areas = ['ExchangeRate', 'Maps', 'Contacts'].map(target => routesAfter(from, target)[1])
  expect(areas).toEqual(['Public', 'Public', 'Public'])
})

test('the next session starts at the dashboard', () => {
  // Leaving the private area drops its state, so `Cards` isn't reopened on the return.
  expect(routesAfter('Private', 'Cards', 'Public', 'Private').at(-1)).toBe('Dashboard')
})
