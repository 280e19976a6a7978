import type { Connectivity } from './connectivity'

export const connectivity: Connectivity = {
  isConnected: () => navigator.onLine,
  subscribe(listener) {
    const subscription = new AbortController()
    addEventListener('online', () => listener(true), { signal: subscription.signal })
    addEventListener('offline', () => listener(false), { signal: subscription.signal })
    return () => subscription.abort()
  },
}
