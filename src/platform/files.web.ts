import { clearBase64Header, getBase64 } from '@/utils/fileUtils'
import { safeFileName } from '@/utils/safeFileName'
import type { Files } from './files'

let latest = ''
const copies: string[] = []

function hold(name: string, type: string, base64: string) {
  const bytes = Uint8Array.from(atob(base64), letter => letter.charCodeAt(0))
  return { uri: URL.createObjectURL(new Blob([bytes], { type })), name: safeFileName(name), type }
}

/** A page has no folder: it holds the copies, and the file written last for as long as a download may need it. */
export const files: Files = {
  async write(...content) {
    const file = hold(...content)
    URL.revokeObjectURL(latest)
    latest = file.uri
    return file
  },

  read: async uri => clearBase64Header(await getBase64(await (await fetch(uri)).blob())),

  removePicked: uri => URL.revokeObjectURL(uri),

  async keepCopy(...content) {
    const file = hold(...content)
    copies.push(file.uri)
    return file
  },

  removeCopies() {
    for (const uri of copies.splice(0)) URL.revokeObjectURL(uri)
  },

  removeAll() {
    files.removeCopies()
    URL.revokeObjectURL(latest)
  },
}
