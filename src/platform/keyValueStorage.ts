import AsyncStorage from '@react-native-async-storage/async-storage'
import { inTime } from './inTime'

export type KeyValueStorage = {
  getItem(key: string): Promise<string | null>
  setItem(key: string, value: string): Promise<void>
}

export const keyValueStorage: KeyValueStorage = {
  getItem: key => inTime(AsyncStorage.getItem(key)),
  setItem: (key, value) => AsyncStorage.setItem(key, value),
}
