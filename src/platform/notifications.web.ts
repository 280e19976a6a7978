import type { Notifications } from './notifications'

/** A page that has been closed can't be woken at a set time. */
const nothing = async () => {}
export const notifications: Notifications = { schedule: nothing, cancel: nothing, cancelAllOf: nothing }
