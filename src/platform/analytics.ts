import { debugLog } from './debugLog'

export type Analytics = { setUserProperty(name: string, value: string): void }

/** No analytics service is connected, on phones or in the browser. A bank that has one calls it here. */
export const analytics: Analytics = {
  setUserProperty: (name, value) => debugLog(`Analytics property ${name}`, value),
}
