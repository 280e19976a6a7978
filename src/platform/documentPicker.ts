import { getDocumentAsync } from 'expo-document-picker'
import { files, type LocalFile } from './files'

// The library brings its own browser form, so this one serves phones and browsers.
export const documentPicker = {
  /**
   * What `read` makes of one PDF document or image, or nothing when cancelled. A slow cloud drive takes its time, and
   * afterwards the file may be gone.
   */
  async pick<Result>(read: (file: LocalFile) => Promise<Result>): Promise<Result | undefined> {
    const { assets } = await getDocumentAsync({
      type: ['application/pdf', 'image/*'],
      base64: false,
      // Android would copy it on the thread that draws, and can read it where it lies.
      copyToCacheDirectory: false,
    })
    if (!assets?.[0]) return undefined
    const { uri, name, mimeType } = assets[0]
    try {
      return await read({ uri, name, type: mimeType || 'application/octet-stream' })
    } finally {
      files.removePicked(uri)
    }
  },
}
