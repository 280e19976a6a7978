import { debugLog } from '@/platform/debugLog'
import { files } from '@/platform/files'
import { sharing } from '@/platform/sharing'
import { viewer } from '@/platform/viewer'
import { alertProblem } from '@/reducers/alertProblem'
import type { AppThunk } from '@/reducers/hooks'
import { MimeTypes } from '@/utils/fileUtils'

export type DocumentOptions = {
  /** Without its extension. */
  fileName: string | number | null | undefined
  /** Shows the document, where otherwise it is shared. */
  isDownload?: boolean
}

// A file system takes 255 bytes, and a name may be made of a movement's whole description.
const longestName = 60

/** Saves a PDF document, given in Base64, and hands it to the customer. A failure is told. */
export const openDocument =
  (document: unknown, { fileName, isDownload }: DocumentOptions): AppThunk<Promise<void>> =>
  async dispatch => {
    const name = [...String(fileName ?? '').trim()].slice(0, longestName).join('') || 'document'
    try {
      if (typeof document !== 'string' || !document) throw new Error('The reply holds no document')
      const file = await files.write(`${name}.pdf`, MimeTypes.pdf, document)
      await (isDownload ? viewer.view(file) : sharing.share(file))
    } catch (error) {
      debugLog('A document could not be opened', error)
      dispatch(alertProblem('error.document'))
    }
  }
