import { getDocumentAsync } from 'expo-document-picker'
import type { LocalFile } from './files'

// The library brings its own browser form, so this one serves phones and browsers.
export const documentPicker = {
  /** One PDF document or image, or nothing when cancelled. It may only be read, and a slow cloud drive takes its time. */
  async pick(): Promise<LocalFile | undefined> {
    const { assets } = await getDocumentAsync({
      type: ['application/pdf', 'image/*'],
      base64: false,
      // Android would copy it on the thread that draws, and can read it where it lies.
      copyToCacheDirectory: false,
    })
    const asset = assets?.[0]
    return asset && { uri: asset.uri, name: asset.name, type: asset.mimeType || 'application/octet-stream' }
  },
}
