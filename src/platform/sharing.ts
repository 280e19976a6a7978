import { shareAsync } from 'expo-sharing'
import { Share } from 'react-native'
import type { LocalFile } from './files'

export type Sharing = {
  /** Opens the share sheet. Closing it without a choice is no failure. */
  share(file: LocalFile): Promise<void>
  shareText(title: string, text: string): Promise<unknown>
}

export const sharing: Sharing = {
  share: ({ uri, type }) => shareAsync(uri, { mimeType: type }),
  shareText: (title, message) => Share.share({ title, message }, { subject: title }),
}
