type LocalNotification = {
  id: string
  /** The saved user whom it is for. */
  owner: string
  /** Android's settings list all of one kind together, under its title. */
  kind: string
  title: string
  message: string
  date: Date
}

/** A notification is a courtesy: no call rejects, and without the customer's permission nothing is shown. */
export type Notifications = {
  /** Takes the place of one with the same id. */
  schedule(notification: LocalNotification): Promise<void>
  cancel(id: string): Promise<void>
  cancelAllOf(owner: string): Promise<void>
}

// The library sets listeners up as it loads, which those who never get a notification can do without.
const library = async () => import('expo-notifications')

export const notifications: Notifications = {
  async schedule({ id, owner, kind, title, message, date }) {
    try {
      const service = await library()
      const { granted } = await service.requestPermissionsAsync()
      if (!granted) return
      // Without a handler, one that falls due while the application is open is dropped.
      service.setNotificationHandler({
        handleNotification: async () => ({
          shouldShowBanner: true,
          shouldShowList: true,
          shouldPlaySound: true,
          shouldSetBadge: false,
        }),
      })
      await service.setNotificationChannelAsync(kind, { name: title, importance: service.AndroidImportance.HIGH })
      await service.scheduleNotificationAsync({
        identifier: id,
        content: { title, body: message, data: { owner } },
        trigger: { type: service.SchedulableTriggerInputTypes.DATE, date, channelId: kind },
      })
    } catch {}
  },

  async cancel(id) {
    try {
      await (await library()).cancelScheduledNotificationAsync(id)
    } catch {}
  },

  async cancelAllOf(owner) {
    try {
      const service = await library()
      for (const { identifier, content } of await service.getAllScheduledNotificationsAsync()) {
        if (content.data?.owner === owner) await service.cancelScheduledNotificationAsync(identifier)
      }
    } catch {}
  },
}
