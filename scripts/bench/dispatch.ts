// Bundled for production and run in the browser, where it leaves its result as `dispatchCosts`.
import type { Action } from '@reduxjs/toolkit'
import { DRootRouter } from '@/app/RootRouter'
import { storeFactory } from '@/app/storeFactory'
import { loginOutcome, systemSpecsFixtures } from '@/mocks/samples'
import { closeDrawer, openDrawer } from '@/navigation/actions'
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { setAdsPermission } from '@/reducers/profiles/actions'
import { setSystemSpecs } from '@/reducers/system'

const ROUNDS = 15
const DISPATCHES = 2000

const cases: Record<string, (even: boolean) => Action> = {
  'plain action that no slice takes': () => ({ type: 'NOTHING' }),
  'plain action that changes a slice': even => ({ type: even ? 'ANYTHING_PENDING' : 'ANYTHING_FULFILLED' }),
  'plain action that changes a saved user': even => setAdsPermission('user0', even),
  'navigation action': even => (even ? openDrawer() : closeDrawer()),
}

async function fullStore() {
  const { store, persistor } = storeFactory({ component: DRootRouter })
  await persistor.restored
  store.dispatch(
    setSystemSpecs({ ...systemSpecsFixtures, config: { ...systemSpecsFixtures.config, logLevel: 'error' } }),
  )
  const photo = `data:image/jpeg;base64,${'A'.repeat(40_000)}`
  for (const username of ['user0', 'user1', 'user2', 'user3', 'user4']) {
    store.dispatch(loginOutcome({ username, photo, showPreLoginBalance: true }))
  }
  const { nav, profiles } = store.getState()
  if (getCurrentRoute(nav).routeName !== 'Dashboard' || profiles.items.length !== 5) {
    throw new Error('The store to be measured is not that of a signed-in customer')
  }
  return store
}

/** By case, the milliseconds that one dispatch took in each round. */
async function measure() {
  const store = await fullStore()
  return Object.entries(cases).map(([name, action]) => {
    const rounds = Array.from({ length: ROUNDS }, () => {
      const start = performance.now()
      for (let count = 0; count < DISPATCHES; count++) store.dispatch(action(count % 2 === 0))
      return (performance.now() - start) / DISPATCHES
    })
    return { name, rounds }
  })
}

declare global {
  var dispatchCosts: ReturnType<typeof measure>
}

globalThis.dispatchCosts = measure()
