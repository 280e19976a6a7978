import app from '../../app.json'
import type { DeviceInfo } from './deviceInfo'
import { random } from './random'

const ITEM = 'zelbomobile.uniqueid'

export const deviceInfo: DeviceInfo = {
  version: app.expo.version,
  uniqueId() {
    const id = localStorage.getItem(ITEM) ?? random.uuid()
    localStorage.setItem(ITEM, id)
    return id
  },
}
