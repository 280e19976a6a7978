import { isSessionOver } from './apiError'

/**
 * For a chain that can do without these requests: waits until all have ended, and goes on when some have failed. Only where
 * the session has ended it throws, for what comes next would be asked without a token, or with the next customer's.
 */
export async function settled(...requests: unknown[]) {
  for (const outcome of await Promise.allSettled(requests)) {
    if (outcome.status === 'rejected' && isSessionOver(outcome.reason)) throw outcome.reason
  }
}
