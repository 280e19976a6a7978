type LocalNotification = {
  id: string
  /** Android's settings list all of one kind together, under its title. */
  kind: string
  title: string
  message: string
  date: Date
}

/** A notification is a courtesy: neither call rejects, and without the customer's permission nothing is shown. */
export type Notifications = {
  /** Takes the place of one with the same id. */
  schedule(notification: LocalNotification): Promise<void>
  cancel(id: string): Promise<void>
}

// The library sets listeners up as it loads, which those who never get a notification can do without.
const library = async () => import('expo-notifications')

export const notifications: Notifications = {
  async schedule({ id, kind, title, message, date }) {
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
        content: { title, body: message },
        trigger: { type: service.SchedulableTriggerInputTypes.DATE, date, channelId: kind },
      })
    } catch {}
  },

  async cancel(id) {
    try {
      await (await library()).cancelScheduledNotificationAsync(id)
    } catch {}
  },
}
