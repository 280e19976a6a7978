import { File } from 'expo-file-system'
import { startActivityAsync } from 'expo-intent-launcher'
import { Platform } from 'react-native'
import type { LocalFile } from './files'
import { sharing } from './sharing'

export type Viewer = { view(file: LocalFile): Promise<void> }

const GRANT_READ_URI_PERMISSION = 1

export const viewer: Viewer = {
  async view(file) {
    // On iOS the share sheet is the way to the system's preview.
    if (Platform.OS !== 'android') return sharing.share(file)
    const data = new File(file.uri).contentUri
    await startActivityAsync('android.intent.action.VIEW', { data, type: file.type, flags: GRANT_READ_URI_PERMISSION })
  },
}
