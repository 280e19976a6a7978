import { AppState } from 'react-native'

/** By how much the phone's clock is ahead of the engine's count, until somebody sets it. */
const getLead = () => Date.now() - performance.now()

let lead = getLead()
let leadAtLeaving: number | undefined

/** The engine may stand still while the phone sleeps, which it does only once the application has been left. */
const slept = () => (leadAtLeaving === undefined ? 0 : Math.max(0, getLead() - leadAtLeaving))

AppState.addEventListener('change', state => {
  if (state === 'active') {
    lead += slept()
    leadAtLeaving = undefined
  } else {
    leadAtLeaving ??= getLead()
  }
})

/**
 * For whatever waits or counts down: it starts as the phone's clock does, and goes on evenly when that is set. Only while
 * the application is away does a clock set forward count as time that has passed.
 */
export const steadyClock = { now: () => performance.now() + lead + slept() }
