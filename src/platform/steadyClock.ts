import { AppState } from 'react-native'

/** By how much the phone's clock is ahead of the engine's count, until somebody sets it. */
const getLead = () => Date.now() - performance.now()

let lead = getLead()
let last = { lead, isAway: false }

/**
 * The engine may stand still while the phone sleeps, which it does only once the application has been left. A busy one may
 * hear of that only after the sleep, so the time away is measured from the look before.
 */
function look() {
  const now = { lead: getLead(), isAway: AppState.currentState !== 'active' }
  if (now.isAway || last.isAway) lead += Math.max(0, now.lead - last.lead)
  last = now
}

AppState.addEventListener('change', look)

/**
 * For whatever waits or counts down: it starts as the phone's clock does, and goes on evenly when that is set. Only while
 * the application is away does a clock set forward count as time that has passed.
 */
export const steadyClock = {
  now() {
    look()
    return performance.now() + lead
  },
}
