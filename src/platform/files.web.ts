import { safeFileName } from '@/utils/safeFileName'
import type { Files } from './files'

let latest = ''

/** A page has no folder: it holds the file written last, for as long as a download may need it. */
export const files: Files = {
  async write(name, type, base64) {
    const bytes = Uint8Array.from(atob(base64), letter => letter.charCodeAt(0))
    URL.revokeObjectURL(latest)
    latest = URL.createObjectURL(new Blob([bytes], { type }))
    return { uri: latest, name: safeFileName(name), type }
  },
}
