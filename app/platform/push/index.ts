import * as Notifications from 'expo-notifications'
import { textsOf, type Push, type PushData } from './types'

export type { PushData } from './types'

/** iOS puts the fields beside its own ones in the payload, Android into the content. */
function dataOf({ request: { content, trigger } }: Notifications.Notification): PushData {
  return textsOf((trigger && 'payload' in trigger && trigger.payload) || content.data)
}

// The message that started the app may also be reported as an opened one.
let handled: string | undefined
function isNew({ request: { identifier } }: Notifications.Notification) {
  const isNewMessage = identifier !== handled
  handled = identifier
  return isNewMessage
}

export const push: Push = {
  async askPermission() {
    // Android asks only when there is a channel to ask for.
    await Notifications.setNotificationChannelAsync('default', {
      name: 'Kelvora',
      importance: Notifications.AndroidImportance.HIGH,
    })
    return (await Notifications.requestPermissionsAsync()).granted
  },
  isAllowed: async () => (await Notifications.getPermissionsAsync()).granted,
  token: async () => String((await Notifications.getDevicePushTokenAsync()).data),
  async launching() {
    const message = Notifications.getLastNotificationResponse()?.notification
    Notifications.clearLastNotificationResponse()
    return message && isNew(message) ? dataOf(message) : null
  },
  onOpened(handler) {
    const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
      if (isNew(notification)) handler(dataOf(notification))
    })
    return () => subscription.remove()
  },
  onForeground(handler) {
    const subscription = Notifications.addNotificationReceivedListener(notification => handler(dataOf(notification)))
    return () => subscription.remove()
  },
  async setBadge(count) {
    await Notifications.setBadgeCountAsync(count)
  },
}
