import { Linking } from 'react-native'

export type Links = {
  /** Opens an address outside the application, and fails when nothing takes it. Screens go through `openLink`. */
  open(url: string): Promise<void>
}

export const links: Links = { open: url => Linking.openURL(url) }
