import { getAndroidId, nativeApplicationVersion } from 'expo-application'
import * as SecureStore from 'expo-secure-store'
import { Platform } from 'react-native'
import app from '../../app.json'
import { random } from './random'
import { thisDeviceOnly } from './secureStorage'

export type DeviceInfo = {
  /** The application's version, such as "1.4.0". */
  version: string
  uniqueId(): string
}

const ITEM = 'zelbomobile.uniqueid'
let uniqueId: string | undefined

// iOS has no identifier that outlives a reinstallation; an item of the keychain does.
function keychainId() {
  const stored = SecureStore.getItem(ITEM)
  if (stored) return stored
  const made = random.uuid()
  SecureStore.setItem(ITEM, made, thisDeviceOnly)
  return made
}

export const deviceInfo: DeviceInfo = {
  version: nativeApplicationVersion ?? app.expo.version,
  uniqueId() {
    uniqueId ??= Platform.OS === 'android' ? getAndroidId() : keychainId()
    return uniqueId
  },
}
