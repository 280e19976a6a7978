import { Linking } from 'react-native'
import { debugLog } from './debugLog'

export type Links = {
  /** Opens a web, store, telephone or mail address outside the application. */
  open(url: string): void
}

export const links: Links = {
  open: url => void Linking.openURL(url).catch(error => debugLog('No application opens this address', error)),
}
