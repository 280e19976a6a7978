import type { Notifications } from './notifications'

/** A page that has been closed can't be woken at a set time. */
export const notifications: Notifications = { schedule: async () => {}, cancel: async () => {} }
