import { shareAsync } from 'expo-sharing'
import type { LocalFile } from './files'

export type Sharing = {
  /** Opens the share sheet. Closing it without a choice is no failure. */
  share(file: LocalFile): Promise<void>
}

export const sharing: Sharing = { share: ({ uri, type }) => shareAsync(uri, { mimeType: type }) }
