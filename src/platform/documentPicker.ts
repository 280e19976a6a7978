import { getDocumentAsync } from 'expo-document-picker'
import type { LocalFile } from './files'

// The library brings its own browser form, so this one serves phones and browsers.
export const documentPicker = {
  /** One PDF document or image, or nothing when cancelled. A phone copies it into the application's cache. */
  async pick(): Promise<LocalFile | undefined> {
    const { assets } = await getDocumentAsync({ type: ['application/pdf', 'image/*'], base64: false })
    const asset = assets?.[0]
    return asset && { uri: asset.uri, name: asset.name, type: asset.mimeType || 'application/octet-stream' }
  },
}
