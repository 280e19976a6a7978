// Bundled for production and run in the browser, where it offers `dispatchCosts`.
import type { Action } from '@reduxjs/toolkit'
import { closeDrawer, openDrawer } from '@/navigation/actions'
import { setAdsPermission } from '@/reducers/profiles/actions'
import { fullStore } from './fullStore'

const ROUNDS = 15
const DISPATCHES = 2000

const cases: Record<string, (even: boolean) => Action> = {
  'plain action that no slice takes': () => ({ type: 'NOTHING' }),
  'plain action that changes a slice': even => ({ type: even ? 'ANYTHING_PENDING' : 'ANYTHING_FULFILLED' }),
  'plain action that changes a saved user': even => setAdsPermission('user0', even),
  'navigation action': even => (even ? openDrawer() : closeDrawer()),
}

/** By case, the milliseconds that one dispatch took in each round. */
async function measure(movementCount: number) {
  const store = await fullStore(movementCount)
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
  var dispatchCosts: typeof measure
}

globalThis.dispatchCosts = measure
