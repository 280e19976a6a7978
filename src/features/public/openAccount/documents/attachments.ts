/*
 * Turns what the camera or the picker returns into attachments, and attachments into what the bank
 * is sent. An attachment holds its content twice: as a data URL in file, used for sending, and as
 * a copy on the device under uri, used for viewing.
 */
import type { OpenAccountRequest } from '@/api/records/openAccount'
import { documentPicker } from '@/platform/documentPicker'
import { files } from '@/platform/files'
import { imagePicker, type ResizeConfig } from '@/platform/imagePicker'
import { viewer } from '@/platform/viewer'
import { alertProblem } from '@/reducers/alertProblem'
import type { AppThunk } from '@/reducers/hooks'
import { safeFileName } from '@/utils/safeFileName'
import type { DocumentEntry, Documents, OpenAccountAttachment } from '../types'

export const resizeConfig: ResizeConfig = { maxWidth: 1000, maxHeight: 1000, format: 'PNG', quality: 100 }

/** A file as it comes from the camera or a picker. */
export type Picked = Omit<OpenAccountAttachment, 'uri'>

/**
 * Cuts all up to the first ';base64,', so 'data:application/pdf;base64,JVBERg==' gives 'JVBERg=='.
 * Text without that mark is returned whole.
 */
const contentOf = ({ file }: Picked) => file.replace(/^.*?;base64,/s, '')

/** An image is made smaller and becomes a PNG; anything else stays as it is. */
export const pickFile = (): Promise<Picked | undefined> =>
  documentPicker.pick(async ({ uri, name, type }) => {
    // Just the last extension is exchanged: 'my.scan.jpg' becomes 'my.scan.png', and 'scan'
    // becomes 'scan.png'. Name and type have to follow the content, which resizing has made a PNG.
    const isImage = type.includes('image')
    const content = await (isImage ? imagePicker.resize(uri, resizeConfig) : files.read(uri))
    if (!content) throw new Error('The file is empty')
    const fileFormat = isImage ? 'image/png' : type
    const fileName = isImage ? `${name.replace(/\.[^.]*$/, '')}.png` : name
    return { file: `data:${fileFormat};base64,${content}`, fileName, fileFormat }
  })

export async function toAttachment(picked: Picked): Promise<OpenAccountAttachment> {
  const { file, fileName, fileFormat } = picked
  const { uri } = await files.keepCopy(fileName, fileFormat, contentOf(picked))
  return { file, fileName, fileFormat, uri }
}

/**
 * The name given by the picker may hold path parts such as '../', so it is cleaned before the
 * viewer gets it.
 */
export const openAttachment =
  ({ uri, fileName, fileFormat }: OpenAccountAttachment): AppThunk<Promise<void>> =>
  dispatch =>
    viewer
      .view({ uri, name: safeFileName(fileName), type: fileFormat })
      .catch(() => dispatch(alertProblem('error.document')))

export const hasFile = ({ files }: DocumentEntry) => files.length > 0

export const attachedOf = ({ requiredFiles, optionalFiles }: Documents) =>
  [...requiredFiles, ...optionalFiles].filter(hasFile)

/**
 * Documents without a file are left out and required ones come first.
 */
export const filesToSend = (documents: Documents): OpenAccountRequest['files'] =>
  attachedOf(documents).map(({ id, files }) => ({ id, content: files.map(contentOf) }))
